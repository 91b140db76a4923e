/*
 * Holds the catalogue of challenges and the part each account takes in them. The catalogue counts
 * its days from today, so a challenge moves along with the calendar until a user joins; from then
 * on that user's period is fixed. Two stores for each account carry this: the subscription rows
 * and the fixed periods. `join` and `leave` change both in place, and `createChallenges` reads
 * both to build the records for the client.
 */
import type { ChallengeDetails, ChallengeSubscription } from '../../src/api/records';
import { date } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { addDays, localDay } from '../accounts/days';
import { MEMBER, ORGANIZER } from '../accounts/samples';
import { keeper } from '../app';
import { type Language, say, type Words } from '../words';
import { MEMBERS } from './members';

interface Challenge {
  /**
   * Begins with "c-", which `timelineOf` replaces.
   */
  id: string;
  key: string;
  /**
   * Becomes the file name of the pictures in logos and covers, so it must be a movement that the
   * content host can draw.
   */
  movement: string;
  title: Words;
  about: Words;
  /** What a member has to do, in a line. */
  intro: Words;
  /** Days from today. */
  from: number;
  /**
   * Also counted from today; a negative number means that the challenge is over. From -10 to 20 is
   * one that began ten days ago and has twenty days left.
   */
  to: number;
  metric: 'challenge_points' | 'current_weight';
  /**
   * Points to collect for "challenge_points". For "current_weight" it is a change in kilos, hence
   * -3 for losing three.
   */
  goal: number;
  target: Words;
  prize: Words;
  /** Asked before users who came through a partner may join. */
  questions?: { question: Words; answers: string[]; attr_key: string }[];
  colours: string[];
  allowFree?: boolean;
  /**
   * If missing, the record has no `inbody_frequency` at all, whereas a missing `allowFree` is sent
   * as false.
   */
  inbody?: 'two_weeks' | 'month' | 'two_months';
  /**
   * Without the current user, whom `createChallenges` adds while the user is in.
   */
  subscribers: number;
}

/** The first one has already started, so only its members see it. */
export const CHALLENGES: readonly Challenge[] = [
  {
    id: 'c-1',
    key: 'spring',
    movement: 'run',
    title: ['Spring challenge', 'تحدي الربيع'],
    about: [
      'Collect points with workouts, meals and water.',
      'نقاط على كل تمرين ووجبة ومية.',
      'نقاط على كل تمرين ووجبة وماء.',
    ],
    intro: ['Collect 500 points in a month', '٥٠٠ نقطة في شهر'],
    from: -10,
    to: 20,
    metric: 'challenge_points',
    goal: 500,
    target: ['500 points', '٥٠٠ نقطة'],
    prize: ['Dumbbell set', 'طقم دمبل'],
    colours: ['#ff6904', '#ffa000'],
    allowFree: true,
    inbody: 'two_weeks',
    subscribers: 20,
  },
  {
    id: 'c-2',
    key: 'lighter',
    movement: 'jumpingJacks',
    title: ['Three kilos lighter', 'أخف بثلاثة كيلو'],
    about: ['Lose three kilos in eight weeks, together.', 'نخسر ثلاثة كيلو معًا في ثمانية أسابيع.'],
    intro: ['Lose 3 kg by the last day', '٣ كيلو أقل لحد آخر يوم', '٣ كيلو أقل حتى آخر يوم'],
    from: 5,
    to: 61,
    metric: 'current_weight',
    goal: -3,
    target: ['3 kg', '٣ كجم', '٣ كغ'],
    prize: ['Smart scale', 'ميزان ذكي'],
    colours: ['#16213a', '#35507f'],
    inbody: 'two_weeks',
    questions: [{ question: ['Size?', 'المقاس؟'], answers: ['M', 'L'], attr_key: 'size' }],
    subscribers: 112,
  },
  {
    id: 'c-3',
    key: 'strong',
    movement: 'press',
    title: ['Thirty strong days', 'ثلاثون يوم قوة'],
    about: ['One workout a day for a month.', 'تمرين كل يوم لمدة شهر.'],
    intro: ['Collect 800 points in a month', '٨٠٠ نقطة في شهر'],
    from: 12,
    to: 42,
    metric: 'challenge_points',
    goal: 800,
    target: ['800 points', '٨٠٠ نقطة'],
    prize: ['Training gloves', 'جوانتي تمرين', 'قفازات تمرين'],
    colours: ['#0f5c63', '#1f8a8a'],
    allowFree: true,
    subscribers: 46,
  },
  {
    id: 'c-4',
    key: 'h_challenge',
    movement: 'run',
    title: ['The Tobrin challenge', 'تحدي توبرين'],
    about: ['Train with the champion for a month.', 'شهر تمرين مع البطل.'],
    intro: ['Collect 600 points in a month', '٦٠٠ نقطة في شهر'],
    from: 1,
    to: 31,
    metric: 'challenge_points',
    goal: 600,
    target: ['600 points', '٦٠٠ نقطة'],
    prize: ['A training day with the champion', 'يوم تمرين مع البطل'],
    colours: ['#3a2c6b', '#6a55b8'],
    allowFree: true,
    subscribers: 31,
  },
  {
    id: 'c-5',
    key: 'steps',
    movement: 'run',
    title: ['Ten thousand steps', 'عشرة آلاف خطوة'],
    about: ['Walk together, every single day.', 'نمشي مع بعض كل يوم.', 'نمشي معًا كل يوم.'],
    intro: ['Collect 400 points in three weeks', '٤٠٠ نقطة في ثلاثة أسابيع'],
    from: 3,
    to: 24,
    metric: 'challenge_points',
    goal: 400,
    target: ['400 points', '٤٠٠ نقطة'],
    prize: ['Running shoes', 'حذاء جري'],
    colours: ['#0b6e4f', '#37a66b'],
    subscribers: 12,
  },
  {
    id: 'c-6',
    key: 'winter',
    movement: 'press',
    title: ['Strong through the winter', 'أقوى في الشتا', 'أقوى في الشتاء'],
    about: ['Six weeks of training at home.', 'ستة أسابيع من تمارين البيت.'],
    intro: ['Collect 600 points in six weeks', '٦٠٠ نقطة في ستة أسابيع'],
    from: -50,
    to: -8,
    metric: 'challenge_points',
    goal: 600,
    target: ['600 points', '٦٠٠ نقطة'],
    prize: ['Yoga mat', 'سجادة يوجا'],
    colours: ['#27496d', '#5c8dc0'],
    subscribers: 64,
  },
];

/**
 * Calendar days, unlike the fields of the same names in `Challenge`, which are distances in days.
 */
interface Period {
  from: string;
  to: string;
}

/**
 * The challenges that sample accounts have joined. The member is in one that has started, one to come and one that is
 * over.
 */
const JOINED: Record<number, string[]> = { [MEMBER]: ['c-1', 'c-5', 'c-6'], [ORGANIZER]: ['c-1'] };
/**
 * Accounts outside the samples start with none.
 */
const joinedAtFirst = ({ user }: Account) => JOINED[user.id] ?? [];

/**
 * The result depends on the day of the call: on 10 May, the distances 3 and 24 give 13 May to 3
 * June, and a day later both dates are one day later.
 */
function periodFromToday({ from, to }: Challenge, account: Account): Period {
  const today = localDay(account.user.info);
  return { from: addDays(today, from), to: addDays(today, to) };
}

/** The periods of challenges that a user has joined: they would otherwise move along with each new day. */
const joinedPeriods = keeper('challengePeriods', (account: Account) => {
  // Covers only the challenges joined from the start. `join` adds the others to this map and
  // `leave` takes them out.
  const joined = CHALLENGES.filter(({ id }) => joinedAtFirst(account).includes(id));
  return new Map(joined.map((challenge) => [challenge.id, periodFromToday(challenge, account)]));
});

/** First and last day. */
export const periodOf = (challenge: Challenge, account: Account): Period =>
  joinedPeriods(account).get(challenge.id) ?? periodFromToday(challenge, account);

export const timelineOf = (challenge: string) => challenge.replace('c-', 't-');

/**
 * Only `accepted` counts as being in a challenge, see `isIn`.
 */
export const STATUS = { pending: 1, accepted: 2, left: 5 } as const;
/** For the second and third place. */
const NEXT_PRIZES: readonly Words[] = [
  ['Three months of membership', 'اشتراك ثلاثة شهور', 'اشتراك ثلاثة أشهر'],
  ['Trivona T-shirt', 'تيشيرت تريفونا'],
];

const FIRST_SUBSCRIPTION = 900;

/** Every challenge that the user ever joined, including those that the user has left. */
export const subscriptionsOf = keeper('challenges', (account: Account): ChallengeSubscription[] =>
  joinedAtFirst(account).map((group_id) => ({
    id: subscriptionId(account, group_id),
    group_id,
    status: STATUS.accepted,
  })),
);

/**
 * Derives the id from user and challenge, so it needs no counter and stays the same when a user
 * leaves and returns. User 203 and "c-4", at index 3, give 900 + 30 + 3 = 933. Each user has ten
 * numbers, so an eleventh challenge would run into those of the next user, and reordering
 * `CHALLENGES` changes the ids.
 */
const subscriptionId = (account: Account, challenge: string) =>
  FIRST_SUBSCRIPTION + (account.user.id - 200) * 10 + CHALLENGES.findIndex(({ id }) => id === challenge);

/**
 * False while a partner's answer is pending, so such a user doesn't raise the number of
 * subscribers yet.
 */
export const isIn = (account: Account, challenge: string) =>
  subscriptionsOf(account).some(
    ({ group_id, status }) => group_id === challenge && status === STATUS.accepted,
  );

/** Joining again reuses the old row. Users who came through a partner have to wait until the partner accepts them. */
export function join(account: Account, challenge: string): ChallengeSubscription {
  // This is the stored list itself, so the push below is what saves a new row.
  const rows = subscriptionsOf(account);
  const { specialUser, entity_id } = account.user.info;
  // Takes both: a special user without an `entity_id` is accepted at once.
  const status = specialUser && entity_id ? STATUS.pending : STATUS.accepted;
  const row = rows.find(({ group_id }) => group_id === challenge) ?? {
    id: subscriptionId(account, challenge),
    group_id: challenge,
    status,
  };
  // A row found above is already in the list; pushing it again would list the subscription twice.
  if (!rows.includes(row)) rows.push(row);
  // A new row has this status already, but a reused one may still say `left`.
  row.status = status;
  const joined = CHALLENGES.find(({ id }) => id === challenge);
  // `periodOf` prefers a stored period, so joining twice in a row keeps the first dates. After
  // `leave` there is none, and the period counts from today again. A pending user's period is
  // fixed here too.
  if (joined) joinedPeriods(account).set(challenge, periodOf(joined, account));
  return row;
}

/**
 * Keeps the row and marks it, so that `subscriptionsOf` still reports it and `join` can find it
 * again. Returns false only if the user has no row for this challenge; one who has already left
 * gets true.
 */
export function leave(account: Account, challenge: string): boolean {
  const row = subscriptionsOf(account).find(({ group_id }) => group_id === challenge);
  if (row) row.status = STATUS.left;
  // From now on the user sees the moving period again, like somebody who hasn't joined.
  joinedPeriods(account).delete(challenge);
  return Boolean(row);
}

/**
 * Lists the whole catalogue, including challenges that have started or are over and whether or not
 * the user is in. The reader has to choose by `period` and by the rows of `subscriptionsOf`.
 */
export const createChallenges = (language: Language, account: Account): ChallengeDetails[] =>
  CHALLENGES.map((challenge) => {
    const { id, key, movement, title, about, intro, metric, goal, target, prize } = challenge;
    // Counted back from the moment of the call, so it moves on with each request.
    const changed = date().subtract(30, 'day').toISOString();
    // The five members shown are the same for each challenge and independent of the number in
    // `stat`. Spreading a missing `inbody` or `questions` adds no key. Of a question only its text
    // is translated; `answers` and `attr_key` pass unchanged. The challenge's own prize comes
    // first in `awards`, so ranks 1, 2 and 3 get the badges 10, 9 and 8, and a further entry in
    // `NEXT_PRIZES` would get 7.
    return {
      id,
      title: say(title, language),
      timeline_id: timelineOf(id),
      createdAt: changed,
      updatedAt: changed,
      stat: { subscribers: challenge.subscribers + Number(isIn(account, id)) },
      subscribers: MEMBERS.slice(0, 5).map((member) => ({
        id: member.id,
        name: say(member.name, language),
        image: `profiles/${member.id}.jpg`,
      })),
      info: {
        image: `logos/${movement}.jpg`,
        bg_image: `covers/${movement}.jpg`,
        bg_color: challenge.colours,
        description: say(about, language),
        terms: say(['One account for each person.', 'حساب واحد لكل شخص.'], language),
        challenge_key: key,
        allow_free: Boolean(challenge.allowFree),
        ...(challenge.inbody && { inbody_frequency: challenge.inbody }),
        ...(challenge.questions && {
          questions: challenge.questions.map(({ question, ...other }) => ({
            question: say(question, language),
            ...other,
          })),
        }),
        details: {
          period: periodOf(challenge, account),
          gift: say(prize, language),
          intro: say(intro, language),
        },
        target: { metric, goal, text: say(target, language) },
        preparing: {
          intro: say(
            ['Two things before the first day', 'حاجتين قبل أول يوم', 'خطوتان قبل أول يوم'],
            language,
          ),
          list: [
            { text: say(['Weigh yourself in the morning', 'الوزن في الصباح'], language) },
            { text: say(['Choose your workout days', 'تحديد أيام تمرينك'], language) },
          ],
        },
        awards: [prize, ...NEXT_PRIZES].map((title, place) => ({
          rank: place + 1,
          award_details: { title: say(title, language), logo: `badges/${10 - place}.png`, description: '' },
        })),
        faq: [
          {
            question: say(['How do I earn points?', 'كيف أجمع النقاط؟'], language),
            answer: say(['With every workout, meal and cup.', 'مع كل تمرين ووجبة وكوب ماء.'], language),
          },
        ],
      },
    };
  });

import type { ChallengeDetails, ChallengeSubscription } from '../../src/api/records';
import { date, dayOf } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { MEMBER, ORGANIZER } from '../accounts/samples';
import { keeper } from '../app';
import { type Language, say, type Words } from '../words';
import { MEMBERS } from './members';

interface Challenge {
  id: string;
  key: string;
  movement: string;
  title: Words;
  about: Words;
  /** Days from today. */
  from: number;
  to: number;
  metric: 'challenge_points' | 'current_weight';
  goal: number;
  target: Words;
  prize: Words;
  colours: string[];
  allowFree?: boolean;
  inbody?: 'two_weeks' | 'month' | 'two_months';
  subscribers: number;
}

/** The first one is under way: only those who joined before its start see it. */
export const CHALLENGES: readonly Challenge[] = [
  {
    id: 'c-1',
    key: 'spring',
    movement: 'run',
    title: ['Spring challenge', 'تحدي الربيع'],
    about: ['Collect points with workouts, meals and water.', 'اجمع النقاط بالتمارين والوجبات والمياه.'],
    from: -10,
    to: 20,
    metric: 'challenge_points',
    goal: 500,
    target: ['500 points', '500 نقطة'],
    prize: ['Dumbbell set', 'طقم دمبل'],
    colours: ['#ff6904', '#ffa000'],
    allowFree: true,
    subscribers: 20,
  },
  {
    id: 'c-2',
    key: 'lighter',
    movement: 'jumpingJacks',
    title: ['Three kilos lighter', 'أخف بثلاثة كيلو'],
    about: ['Lose three kilos in eight weeks, together.', 'نخسر ثلاثة كيلو معاً في ثمانية أسابيع.'],
    from: 5,
    to: 61,
    metric: 'current_weight',
    goal: -3,
    target: ['3 kg', '3 كجم'],
    prize: ['Smart scale', 'ميزان ذكي'],
    colours: ['#16213a', '#35507f'],
    inbody: 'two_weeks',
    subscribers: 112,
  },
  {
    id: 'c-3',
    key: 'strong',
    movement: 'press',
    title: ['Thirty strong days', 'ثلاثون يوم قوة'],
    about: ['One workout a day for a month.', 'تمرين كل يوم لمدة شهر.'],
    from: 12,
    to: 42,
    metric: 'challenge_points',
    goal: 800,
    target: ['800 points', '800 نقطة'],
    prize: ['Three months of membership', 'اشتراك ثلاثة شهور'],
    colours: ['#0f5c63', '#1f8a8a'],
    allowFree: true,
    subscribers: 46,
  },
  {
    id: 'c-4',
    key: 'h_challenge',
    movement: 'run',
    title: ['The Tobrin challenge', 'تحدي توبرين'],
    about: ['Train with the champion for a month.', 'تمرن مع البطل لمدة شهر.'],
    from: 1,
    to: 31,
    metric: 'challenge_points',
    goal: 600,
    target: ['600 points', '600 نقطة'],
    prize: ['A training day with the champion', 'يوم تمرين مع البطل'],
    colours: ['#3a2c6b', '#6a55b8'],
    allowFree: true,
    subscribers: 31,
  },
];

export const timelineOf = (challenge: string) => challenge.replace('c-', 't-');

export const STATUS = { accepted: 2, left: 5 } as const;
const FIRST_SUBSCRIPTION = 900;

/** Every challenge that the user ever joined; the sample member and the organizer are in the running one. */
export const subscriptionsOf = keeper('challenges', (account: Account): ChallengeSubscription[] =>
  [MEMBER, ORGANIZER].includes(account.user.id)
    ? [{ id: FIRST_SUBSCRIPTION, group_id: 'c-1', status: STATUS.accepted }]
    : [],
);

export const isIn = (account: Account, challenge: string) =>
  subscriptionsOf(account).some(
    ({ group_id, status }) => group_id === challenge && status === STATUS.accepted,
  );

/** Joining again takes the old row up. */
export function join(account: Account, challenge: string): ChallengeSubscription {
  const rows = subscriptionsOf(account);
  const position = CHALLENGES.findIndex(({ id }) => id === challenge);
  const row = rows.find(({ group_id }) => group_id === challenge) ?? {
    id: FIRST_SUBSCRIPTION + (account.user.id - 200) * 10 + position,
    group_id: challenge,
    status: STATUS.accepted,
  };
  if (!rows.includes(row)) rows.push(row);
  row.status = STATUS.accepted;
  return row;
}

export function leave(account: Account, challenge: string): boolean {
  const row = subscriptionsOf(account).find(({ group_id }) => group_id === challenge);
  if (row) row.status = STATUS.left;
  return Boolean(row);
}

export const createChallenges = (language: Language, account: Account): ChallengeDetails[] =>
  CHALLENGES.map((challenge) => {
    const { id, key, movement, title, about, from, to, metric, goal, target, prize, colours } = challenge;
    const changed = date().subtract(30, 'day').toISOString();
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
        image: `g/${movement}.jpg`,
        bg_image: `g/${movement}_f.jpg`,
        bg_color: colours,
        description: say(about, language),
        terms: say(['One account for each person.', 'حساب واحد لكل شخص.'], language),
        challenge_key: key,
        allow_free: Boolean(challenge.allowFree),
        ...(challenge.inbody && { inbody_frequency: challenge.inbody }),
        details: {
          period: { from: dayOf(date().add(from, 'day')), to: dayOf(date().add(to, 'day')) },
          gift: say(prize, language),
          intro: say(about, language),
        },
        target: { metric, goal, text: say(target, language) },
        preparing: {
          intro: say(['Get ready', 'استعد'], language),
          list: [
            say(['Weigh yourself in the morning', 'اوزن نفسك في الصباح'], language),
            say(['Choose your workout days', 'اختار أيام تمرينك'], language),
          ],
        },
        awards: [1, 2, 3].map((rank) => ({
          rank,
          award_details: { title: say(prize, language), logo: `badges/${11 - rank}.png`, description: '' },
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

/** The points of the members spread evenly; the caller stands among them. */
export function createLeaderBoard(challenge: string, account: Account, language: Language) {
  const rows = MEMBERS.map(({ id, name }, i) => ({
    u_id: id,
    value: 210 - i * 23,
    challenge_weight_points: 420 - i * 60,
    weight: 71 + i * 2.5,
    weight_updatedAt: date().subtract(i, 'day').toISOString(),
    user: { id, name: say(name, language), profile_pic: `profiles/${id}.jpg` },
  }));
  if (!isIn(account, challenge)) return rows;
  const { id, info } = account.user;
  const weight = Number(info.weight ?? 0);
  rows.push({
    u_id: id,
    value: 80,
    challenge_weight_points: Math.round((Number(info.org_weight ?? weight) - weight) * 200),
    weight,
    weight_updatedAt: info.s_last_weight_update ?? date().subtract(2, 'day').toISOString(),
    user: { id, name: info.name ?? '', profile_pic: info.profile_pic ?? '' },
  });
  return rows;
}

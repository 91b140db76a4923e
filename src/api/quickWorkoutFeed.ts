/*
 * Turns the service's quick workouts into the categories, cards and preview days that the app
 * shows. The feed loads challenges and other workouts together, then passes each list to its own
 * mapper; isolation and no-equipment cards share `cardOf`. Challenge cards carry no workouts,
 * since their days come from a separate preview request. Pictures depend on the gender in the
 * store at the time of the call, so a result isn't updated when that changes.
 */
import { services } from '../runtime/services';
import { USUAL_CHALLENGE_DAYS } from '../store/state/quickWorkouts';
import { getUserGender } from '../store/state/user';
import type { EndPoints } from './endPoints';
import type {
  ChallengePreviewCard,
  ChallengePreviewDay,
  FastWorkoutCard,
  FastWorkoutCategory,
  QuickChallenge,
  QuickWorkoutCard,
  ScheduleEntry,
} from './records';

type Pictures<Name extends string> = { [Key in Name | `${Name}_female`]?: string };

/**
 * Any gender but 'male', including an unset one, prefers the female picture. `||` rather than `??`
 * lets an empty text fall back to the general picture as well.
 */
const pictureOf = <Name extends string>(pictures: Pictures<Name> | undefined, name: Name) =>
  (getUserGender() !== 'male' && pictures?.[`${name}_female`]) || pictures?.[name];

/**
 * Ignores case and other tags: ['Hot', 'New'] gives 'new', while ['Hot'], an empty list or a value
 * that isn't a list gives null.
 */
const newTag = (tags?: string[]): 'new' | null =>
  Array.isArray(tags) && tags.some((tag) => tag.toLowerCase() === 'new') ? 'new' : null;

/** The three categories of quick workouts, from two requests. Rejects if one of them fails. */
export async function getWorkoutFeedData(
  endPoints: Pick<EndPoints, 'GetChallenges' | 'GetFastWorkouts'>,
): Promise<{ feed: FastWorkoutCategory[] }> {
  // Both requests start at once, and the first failure rejects without a partial feed.
  const [{ challenges }, { fws }] = await Promise.all([
    endPoints.GetChallenges(),
    endPoints.GetFastWorkouts(),
  ]);
  return { feed: [challengesOf(challenges), isolationOf(fws.isolation), noEquipmentOf(fws.categories)] };
}

/**
 * The service's list has no number of days, so each card shows the usual one. `key` is the alias,
 * or the id if the alias is missing or empty.
 */
function challengesOf(challenges: QuickChallenge[]): FastWorkoutCategory {
  const { translate } = services;
  return {
    id: 'challenges',
    type: 'challenges',
    alias: 'Challenges',
    title: translate('Challenges.text'),
    desc: translate('Fastworkouts.feed.challenges.desc', true),
    meta_tags: {
      mode: translate('metaData.noEqueipment'),
      time: `1 - 2 ${translate('Date.Minute')}`,
      diff: translate('feedback.workout.easyLevel'),
    },
    items: challenges.map(({ id, name, desc, info }) => ({
      id,
      title: name,
      cardImage: pictureOf(info, 'banner'),
      coverImage: pictureOf(info, 'wall_pic'),
      type: info?.type,
      totalValue: USUAL_CHALLENGE_DAYS,
      gran: translate('Day.text'),
      tag: newTag(info?.tag),
      desc,
      subtitle: info?.subtitle,
      key: info?.alias || id,
    })),
  };
}

function isolationOf(cards: QuickWorkoutCard[]): FastWorkoutCategory {
  const { translate } = services;
  return {
    id: 'single',
    type: 'single',
    alias: 'Isolation workouts',
    title: translate('workouts.special'),
    desc: translate('Fastworkouts.feed.single.desc', true),
    meta_tags: {
      mode: translate('dumbbell.text'),
      time: `10 - 15 ${translate('Date.Minute')}`,
      diff: translate('feedback.workout.easyLevel'),
    },
    items: cards.map((card, position) => cardOf(card, position, 'single', 'Isolation workouts')),
  };
}

/**
 * Here a card is itself a category, such as stretches, so its title is passed on as the category
 * of its workouts; a missing title becomes an empty text.
 */
function noEquipmentOf(cards: QuickWorkoutCard[]): FastWorkoutCategory {
  const { translate } = services;
  return {
    id: 'noequipment',
    type: 'noequipment',
    alias: 'HIIT&Stretches',
    title: translate('Quick.workouts.text'),
    desc: translate('Fastworkouts.feed.fws.desc', true),
    meta_tags: {
      mode: translate('metaData.noEqueipment'),
      time: `10 - 15 ${translate('VerticalWorkout.min')}`,
      diff: translate('feedback.workout.easyLevel'),
    },
    items: cards.map((card, position) => cardOf(card, position, 'noequipment', card.title ?? '')),
  };
}

/** Card ids count from 0 in each category, so they are only unique within one. */
function cardOf(card: QuickWorkoutCard, position: number, type: string, category: string): FastWorkoutCard {
  // A card without a list counts as one with no workouts: `totalValue` is 0 and `items` is empty.
  const workouts = card.items ?? [];
  const coverImage = pictureOf(card, 'wall_pic');
  return {
    id: position,
    title: card.title,
    desc: card.desc,
    subtitle: card.subtitle,
    cardImage: pictureOf(card, 'banner'),
    coverImage,
    totalValue: workouts.length,
    gran: services.translate('workout.text'),
    tag: card.tag?.toLowerCase() || null,
    items: workouts.map((entry, index) => ({
      id: `${position}-${index}`,
      parentId: position,
      type,
      elementId: entry.id,
      name: entry.title,
      category,
      gran: '10:00',
      entry,
      tag: newTag(entry.info?.tag),
      coverImage,
    })),
  };
}

/** The days of a quick-workout challenge that have a workout. */
export async function getWorkoutsPreviewCard(
  endPoints: Pick<EndPoints, 'GetChallengeDetails'>,
  id: string | number,
): Promise<ChallengePreviewCard> {
  const { program, schedule } = await endPoints.GetChallengeDetails(id);
  // A missing `program` or `info` only costs the pictures. The schedule has no such fallback:
  // without it the call rejects.
  const { thumb, wall_pic, thumb_female, wall_pic_female } = program?.info ?? {};
  // For women, a picture of a woman matters more than the right format.
  const url = (getUserGender() !== 'male' && (thumb_female || wall_pic_female)) || thumb || wall_pic;
  // Filtering comes before numbering, so ids count the remaining days: if day 1 of four is empty,
  // days 2, 3 and 4 get ids 0, 1 and 2. The real day number stays in `element.day`.
  const days = schedule.schedule.filter((entry) => entry.sections?.length);
  return { id, items: days.map((entry, position) => previewDay(entry, position, url)) };
}

/**
 * Looks only at the first group of the first section. A day whose sections hold no exercises is
 * still listed, under its title.
 */
function previewDay(entry: ScheduleEntry, id: number, url?: string): ChallengePreviewDay {
  const items = entry.sections?.[0]?.items?.[0]?.items ?? [];
  const exercise = items[0]?.element;
  // The amount belongs to the exercise that gives the name, so it appears only if that is the
  // group's sole exercise: one squat shows '12 reps', two show null.
  return {
    id,
    name: (typeof exercise === 'object' && exercise?.name) || entry.title,
    gran: items.length === 1 ? (items[0].gran ?? null) : null,
    media: { type: 'image', url },
    element: entry,
  };
}

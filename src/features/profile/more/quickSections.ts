import type { FastWorkoutCategory } from '../../../api/records';
import { State } from '../../../store/state';
import type { CarouselCard } from '../../../widgets/quickWorkouts/CardCarousel';
import { FAST_WORKOUTS_TYPES } from '../../../widgets/quickWorkouts/cardRules';
import { orderChallenges, splitChallenges } from '../../../widgets/quickWorkouts/orderCards';

const { CHALLENGES, NO_EQUIPMENT } = FAST_WORKOUTS_TYPES;

export interface QuickSection {
  /** Opened by "Show all". */
  category: FastWorkoutCategory;
  cards: CarouselCard[];
}

/** The service has no live classes, and the user hasn't started a challenge. */
const showsOnlyChallenges = (): boolean =>
  State.getLiveClasses()?.sessions?.length === 0 && !State.getChallengesProgress().length;

/** The challenges that the user has started come first, and show the progress. */
function challengesOf(category: FastWorkoutCategory): QuickSection | undefined {
  const { started, others } = splitChallenges(category.items);
  if (!others.length) return undefined;
  const marked = started.map((card) => ({ ...card, progress: true }));
  return { category, cards: [...marked, ...orderChallenges(others, !showsOnlyChallenges())] };
}

/** The quick workouts of all other categories in one row, under the name of those without equipment. */
function workoutsOf(categories: FastWorkoutCategory[]): QuickSection | undefined {
  const named = categories.find(({ type }) => type === NO_EQUIPMENT);
  const items = categories.flatMap((category) => category.items);
  return named && items.length ? { category: { ...named, items }, cards: items } : undefined;
}

/** What the More tab offers of the quick-workout feed. */
export function quickSections(): QuickSection[] {
  const categories = State.getWorkoutsFeedCategories();
  const challenges = categories.find(({ type }) => type === CHALLENGES);
  const others = categories.filter(({ type }) => type !== CHALLENGES);
  return [challenges && challengesOf(challenges), workoutsOf(others)].filter(
    (section) => section !== undefined,
  );
}

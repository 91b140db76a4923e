import type {
  ExerciseElement,
  ExerciseGroup,
  ExerciseItem,
  PlanSection,
  ScheduleEntry,
  TrainingMode,
} from '../../api/records';
import { exerciseOf, type ItemPlace, minutesOf, setRounds } from '../../store/state/entries';

/**
 * One step of a workout: an exercise in one of its rounds, or the rest after it. `section`, `item` and `sub_item`
 * are positions in the day, so that a swapped exercise shows at once.
 */
export interface PlanStep {
  section: number;
  /** The group within the section. */
  item: number;
  /** The exercise within the group. */
  sub_item: number;
  is_rest: boolean;
  /** From 1. */
  round: number;
  total?: number;
  sets?: number;
  mode?: TrainingMode;
  /** The exercise as it was when the plan was made. */
  actualItem?: ExerciseItem;
  /** Minutes. */
  duration?: number;
}

const MEDIA = ['video', 'video_female', 'video_male_v', 'video_female_v', 'image', 'image_female'] as const;

export const hasMedia = (element: ExerciseElement): boolean => MEDIA.some((medium) => element[medium]);

export const isSectionEmpty = (section: PlanSection): boolean =>
  !section.items?.some((group) => group.items?.some(exerciseOf));

const hasRest = ({ rest }: ExerciseItem): boolean => Boolean(rest);

type Place = Pick<PlanStep, 'section' | 'item'>;

function roundsOf({ mode, sets, rep }: ExerciseGroup): number {
  if (mode === 'superset') return Number(sets) || 0;
  return mode === 'circuit' || mode === 'single' || mode === 'emom' || mode === 'tabata'
    ? Number(rep) || 0
    : 0;
}

/** An open-ended round (AMRAP) is one step for all its exercises. Only the rest after the last one counts. */
function amrapSteps(group: ExerciseGroup, place: Place): PlanStep[] {
  const items = group.items ?? [];
  const last = items.at(-1);
  if (!last) return [];
  const minutes = minutesOf(group) || 0;
  const common = { ...place, total: group.rep, sets: group.sets, mode: group.mode };
  const rest = { ...common, sub_item: items.length - 1, is_rest: true, round: group.rep ?? 1 };
  return [
    {
      ...common,
      sub_item: 0,
      is_rest: false,
      round: 1,
      actualItem: items[0],
      duration: minutes,
    },
    ...(hasRest(last) ? [rest] : []),
  ];
}

function stepsOf(group: ExerciseGroup, place: Place): PlanStep[] {
  if (group.mode === 'amrap') return amrapSteps(group, place);
  setRounds(group);
  const common = { ...place, total: group.rep, sets: group.sets, mode: group.mode };
  const length = group.mode === 'emom' ? { duration: Number.parseInt(String(group.duration), 10) || 0 } : {};
  return Array.from({ length: Math.max(roundsOf(group), 0) }, (_, index) =>
    (group.items ?? []).flatMap((actualItem, sub_item): PlanStep[] => {
      const step = { ...common, sub_item, round: index + 1 };
      const exercise = { ...step, ...length, is_rest: false, actualItem };
      return hasRest(actualItem) ? [exercise, { ...step, is_rest: true }] : [exercise];
    }),
  ).flat();
}

/**
 * The steps of a day in the order of the workout, without exercises that have no video or picture. Also sets the rounds
 * in the day's groups if they follow from the mode.
 */
export function flat(day: Partial<ScheduleEntry>, onMissingMedia?: (elementId: number) => void): PlanStep[] {
  const all = (day.sections ?? []).flatMap((section, position) =>
    isSectionEmpty(section)
      ? []
      : section.items!.flatMap((group, item) => stepsOf(group, { section: position, item })),
  );
  const plan = all.filter(({ is_rest, actualItem }) => {
    if (is_rest) return true;
    const element = actualItem && exerciseOf(actualItem);
    if (!element) return false;
    const isShown = hasMedia(element);
    if (!isShown) onMissingMedia?.(element.id);
    return isShown;
  });
  return plan.at(-1)?.is_rest ? plan.slice(0, -1) : plan;
}

export const findSectionIndex = (sections: ScheduleEntry['sections'], id: number): number =>
  sections?.findIndex(({ element }) => element?.id === id) ?? -1;

export const firstSectionWorkoutIndex = (plan: PlanStep[], section: number): number =>
  plan.findIndex((step) => step.section === section);

/** How many steps a section has, rests included. */
export const getLastNumOfWorkout = (plan: PlanStep[], section: number): number =>
  plan.filter((step) => step.section === section).length;

/** An open-ended round (AMRAP) is one step for all its exercises. */
const isAt = (step: PlanStep | undefined, { section, item, sub_item }: ItemPlace): boolean =>
  step?.section === section && step.item === item && (step.mode === 'amrap' || step.sub_item === sub_item);

const isAfter = (step: PlanStep, { section, item, sub_item }: ItemPlace): boolean =>
  (step.section - section || step.item - item || step.sub_item - sub_item) > 0;

/**
 * The step with which to begin when the user taps an exercise of the day. `left` is the step at which the workout was
 * left: if that is this exercise, or the rest before it, it goes on in the round that it had reached. Any other
 * exercise begins with its first round. An exercise without a step gives way to the next one, at the end of the day to
 * the last.
 */
export function stepOfPlace(plan: PlanStep[], place: ItemPlace, left = 0): number {
  const find = (from: number, isWanted: (step: PlanStep) => boolean) =>
    plan.findIndex((step, index) => index >= from && !step.is_rest && isWanted(step));
  const first = find(0, (step) => isAt(step, place) || isAfter(step, place));
  const shownThen = plan[find(left, () => true)];
  const isLeft = isAt(plan[left], place) || isAt(shownThen, place);
  const reached = isLeft ? find(left, (step) => isAt(step, place)) : -1;
  return [reached, first].find((index) => index >= 0) ?? plan.length - 1;
}

import type {
  ExerciseElement,
  ExerciseGroup,
  ExerciseItem,
  PlanSection,
  ScheduleEntry,
} from '../../api/records';
import { exerciseOf } from '../../store/state/entries';

export const WORKOUT_TYPES = {
  circuit: 'circuit',
  emom: 'emom',
  tabata: 'tabata',
  superset: 'superset',
  amrap: 'amrap',
  single: 'single',
} as const;

/** An exercise in one round of one section: "32-415@2". */
export type ExerciseSignature = string;

/** A damaged plan counts as an empty one. */
function orNone<Item>(read: () => Item[]): Item[] {
  try {
    return read();
  } catch {
    return [];
  }
}

const exercisesOf = ({ items }: ExerciseGroup) => items!.filter(exerciseOf);

/** The sections of a day that hold an exercise. */
export const getSectionsItems = (entry?: Partial<ScheduleEntry> | null): PlanSection[] =>
  orNone(() => entry!.sections!.filter(({ items }) => items!.some((group) => exercisesOf(group).length > 0)));

/** A copy of an exercise with fields of its group and its section. */
export type ListedItem = ExerciseItem &
  Pick<ExerciseGroup, 'mode' | 'rep' | 'sets' | 'duration'> & { sectionID?: number };

export type ListedSection = PlanSection & { data: ListedItem[][] };

/** The sections with their exercises in `data`, in one list for each group. */
export function getSectionItems(sections?: PlanSection[] | null): ListedSection[] | undefined {
  if (!sections) return undefined;
  return orNone(() =>
    sections.map((section) => ({
      ...section,
      data: section
        .items!.map((group) =>
          exercisesOf(group).map((item) => {
            const { mode, rep, sets, duration } = group;
            return { ...item, mode, rep, sets, duration, sectionID: section.element?.id };
          }),
        )
        .filter((items) => items.length > 0),
    })),
  );
}

/** The ids of a day's exercises, each followed by those of its alternatives if `withAlternatives` is set. */
export const getAllWorkoutIDS = (
  entry?: Partial<ScheduleEntry> | null,
  withAlternatives = false,
): (number | undefined)[] =>
  orNone(() =>
    getSectionsItems(entry)
      .flatMap(({ items }) => items!.flatMap((group) => group.items!))
      .flatMap((item) => {
        const element = exerciseOf(item);
        const others = (withAlternatives && element?.replaces) || [];
        return [element?.id, ...others.map(({ id }) => id)];
      }),
  );

type RoundItem = { item: ExerciseItem; element: ExerciseElement; round: number };

function roundsOf(group: ExerciseGroup): RoundItem[] {
  const { mode, rep, sets } = group;
  const isRepeated = mode === 'circuit' || mode === 'emom' || mode === 'tabata';
  const rounds = isRepeated ? Number(rep) || 0 : mode === 'superset' ? Number(sets) || 0 : 1;
  const items = mode === 'amrap' ? group.items!.slice(0, 1) : group.items!;
  return Array.from({ length: Math.max(rounds, 0) }, (_, index) =>
    items.flatMap((item) => {
      const element = exerciseOf(item);
      return element ? [{ item, element, round: index + 1 }] : [];
    }),
  ).flat();
}

export function createWorkoutSignatures(sections: PlanSection | PlanSection[]): ExerciseSignature[];
export function createWorkoutSignatures(
  sections: PlanSection | PlanSection[],
  withRests: boolean,
): (ExerciseSignature | 1)[];
/**
 * The signatures of all exercises in all rounds, in the order of the workout; with `withRests`, a 1 stands for each
 * rest. Also sets `sectionID` and `rep`, the last round, in the items of the plan.
 */
export function createWorkoutSignatures(
  sections: PlanSection | PlanSection[],
  withRests = false,
): (ExerciseSignature | 1)[] {
  return orNone(() =>
    [sections].flat().flatMap((section) =>
      section.items!.flatMap(roundsOf).flatMap(({ item, element, round }) => {
        item.rep = round;
        item.sectionID = section.element?.id;
        const signature = `${section.element?.id}-${element.id}@${round}`;
        return withRests && item.rest ? [signature, 1 as const] : [signature];
      }),
    ),
  );
}

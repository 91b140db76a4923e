import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../../api/records';
import { translate } from '../../i18n';
import { copyOf } from '../../runtime/copyOf';
import { sameId } from '../../runtime/sameId';
import { State } from '../../store/state';
import { exerciseOf } from '../../store/state/entries';
import type { PlanStep } from './steps';

/** A copy of an exercise in which `video` and `image` are the ones to show. */
export type StepModel = Omit<ExerciseItem, 'element'> & {
  element?: Partial<ExerciseElement>;
  is_rest?: boolean;
};

export type StepModels = StepModel & { prevModel: StepModel; nextModel: StepModel };

/** For rests that are given as a text instead of a time. */
const SHORT_REST = '00:03';

export const isPeriod = (gran?: string | null): boolean => State.parseGran(gran).type === 'period';

/** The video of an exercise for a man or a woman. One by the user's trainer comes before the exercise's general one. */
export function videoOf(
  element: Partial<ExerciseElement>,
  gender: string,
  trainerId?: number,
): string | undefined {
  const own = element.media?.trainers?.find(({ trainer_id }) => sameId(trainer_id, trainerId));
  const male = element.video_male_v || own?.video || element.video;
  const female = element.video_female_v || own?.video_female || element.video_female;
  if (gender === 'female') return female || male || undefined;
  // Men see a picture of a man rather than a video of a woman.
  return male || (!element.image && female) || undefined;
}

/** A copy of the item with the video and picture for a man or a woman. Without a gender, nothing is chosen. */
export function selectGenderMedia(
  item: ExerciseItem | undefined,
  gender?: string,
  trainerId?: number,
): StepModel {
  const copy = copyOf(item ?? {}) as StepModel;
  const { element } = copy;
  if (typeof element !== 'object' || !element || (gender !== 'male' && gender !== 'female')) return copy;
  const { image, image_female } = element;
  element.video = videoOf(element, gender, trainerId);
  element.image = (gender === 'female' ? image_female || image : image || image_female) || undefined;
  return copy;
}

/** Like `selectGenderMedia`, but never shows men a picture of a woman. */
export function selectViewerMedia(item: ExerciseItem, gender?: string, trainerId?: number): StepModel {
  const model = selectGenderMedia(item, gender, trainerId);
  const own = exerciseOf(item);
  if (gender === 'male' && model.element) model.element.image = own?.image || undefined;
  return model;
}

export interface ShownDay {
  payload: Partial<ScheduleEntry>;
  plan: PlanStep[];
  trainerId?: number;
}

/** The exercise of a step as it is in the day now; for a rest, the exercise before it. */
export const itemAt = ({ payload, plan }: ShownDay, index: number): ExerciseItem | undefined => {
  const step = plan[index];
  return step && payload.sections?.[step.section]?.items?.[step.item]?.items?.[step.sub_item];
};

const restItem = (gran?: string): ExerciseItem & Pick<StepModel, 'is_rest'> => ({
  element: { name: translate('Workouts.Element.elementType.rest') } as ExerciseElement,
  notes: null,
  gran,
  rest: undefined,
  is_rest: true,
});

/** What a step shows, with the previous and the next one. Empty outside the plan. */
export function getModel(day: ShownDay, index: number): StepModels {
  const gender = State.getUserInfo().gender;
  const show = (item?: ExerciseItem) => selectGenderMedia(item, gender, day.trainerId);
  const item = itemAt(day, index);
  const isRest = day.plan[index]?.is_rest;
  const shown = isRest ? restItem(isPeriod(item?.rest) ? item?.rest : SHORT_REST) : item;
  return { ...show(shown), nextModel: show(itemAt(day, index + 1)), prevModel: show(itemAt(day, index - 1)) };
}

/** What a single step shows. Right after the end of the plan, that is the last one. */
export function getSpecificModel(day: ShownDay, index: number): StepModel {
  const position = day.plan[index] ? index : index - 1;
  const item = itemAt(day, position);
  const shown = day.plan[position]?.is_rest ? restItem(item?.rest) : item;
  return selectGenderMedia(shown, State.getUserInfo().gender, day.trainerId);
}

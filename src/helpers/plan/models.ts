import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../../api/records';
import { translate } from '../../i18n';
import { copyOf } from '../../runtime/copyOf';
import { sameId } from '../../runtime/sameId';
import { State } from '../../store/state';
import { exerciseOf } from '../../store/state/entries';
import type { PlanStep } from './steps';

/** A copy of an exercise whose element carries the one video and the one picture to show. */
export type StepModel = Omit<ExerciseItem, 'element'> & {
  element?: Partial<ExerciseElement>;
  is_rest?: boolean;
};

/** With what comes before and after it. */
export type StepModels = StepModel & { prevModel: StepModel; nextModel: StepModel };

/** A rest that is given in words still takes a moment. */
const SHORT_REST = '00:03';

export const isPeriod = (gran?: string | null): boolean => State.parseGran(gran).type === 'period';

/** The video that shows an exercise to a man or a woman. A trainer's own one stands before the exercise's. */
export function videoOf(
  element: Partial<ExerciseElement>,
  gender: string,
  trainerId?: number,
): string | undefined {
  const own = element.media?.trainers?.find(({ trainer_id }) => sameId(trainer_id, trainerId));
  const male = element.video_male_v || own?.video || element.video;
  const female = element.video_female_v || own?.video_female || element.video_female;
  if (gender === 'female') return female || male || undefined;
  // A man is rather shown a picture of a man than a video of a woman.
  return male || (!element.image && female) || undefined;
}

/** Chooses video and picture for a man or a woman; for anybody else the item stays as it is. */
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

/** The same for a single item, which shows a man no picture of a woman. */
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

/** The exercise of a step as the day holds it now; for a rest the one before it. */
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

/** What a step shows, and what its neighbours do. Beyond the plan everything is empty. */
export function getModel(day: ShownDay, index: number): StepModels {
  const gender = State.getUserInfo().gender;
  const show = (item?: ExerciseItem) => selectGenderMedia(item, gender, day.trainerId);
  const item = itemAt(day, index);
  const isRest = day.plan[index]?.is_rest;
  const shown = isRest ? restItem(isPeriod(item?.rest) ? item?.rest : SHORT_REST) : item;
  return { ...show(shown), nextModel: show(itemAt(day, index + 1)), prevModel: show(itemAt(day, index - 1)) };
}

/** The step alone, or the one before it where the plan has ended. */
export function getSpecificModel(day: ShownDay, index: number): StepModel {
  const position = day.plan[index] ? index : index - 1;
  const item = itemAt(day, position);
  const shown = day.plan[position]?.is_rest ? restItem(item?.rest) : item;
  return selectGenderMedia(shown, State.getUserInfo().gender, day.trainerId);
}

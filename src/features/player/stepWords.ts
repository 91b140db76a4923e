import type { ExerciseItem } from '../../api/records';
import { amountWords } from '../../helpers/granTexts';
import type { StepModel } from '../../helpers/plan/models';
import type { PlanStep } from '../../helpers/plan/steps';
import { WORKOUT_MODES } from '../../helpers/trainingModes';
import { counted, getIndianNumber, translate } from '../../i18n';
import { State } from '../../store/state';
import { exerciseOf } from '../../store/state/entries';
import type { ShownStep } from './PlayerContext';

const isMoreThanOne = (count?: number | string): boolean => Number(count) > 1;

/** A single exercise only has a label if it has several sets and repetitions. */
export function hasSetsLabel({ mode }: PlanStep, gran?: string): boolean {
  if (mode !== 'single') return true;
  const { set, text } = State.parseGran(gran);
  return isMoreThanOne(set) && isMoreThanOne(text);
}

/** "Round 2 of 3"; a superset counts its sets. Undefined if there is only one. */
export function roundText(step: PlanStep, gran?: string): string | undefined {
  const { mode, round, total, sets } = step;
  if (!hasSetsLabel(step, gran) || !(isMoreThanOne(sets) || isMoreThanOne(total))) return undefined;
  const [done, rounds] = [round, total].map((count) => getIndianNumber(count));
  return mode === 'superset'
    ? `${done} ${translate('Workouts.Element.labels.super.part2')} ${counted(Number(sets), 'ofSet')}`
    : `${translate('Workouts.Element.labels.round.part1')} ${done} ${translate('Workouts.Element.labels.round.part2')} ${rounds}`;
}

const join = (words: (string | false | undefined)[], between: string) => words.filter(Boolean).join(between);

/** "3 sets, 12 reps", "1 min, 30 sec". */
function spokenAmount(gran?: string): string {
  const amount = State.parseGran(gran);
  const { type, set = 1, min = 0, sec = 0 } = amount;
  if (type === 'period' && min && sec) return `${counted(min, 'minute')}, ${counted(sec, 'second')}`;
  return join([type === 'single' && set > 1 && counted(set, 'set'), amountWords(amount)], ', ');
}

const exerciseWords = (item: ExerciseItem | StepModel): string =>
  join([exerciseOf(item as ExerciseItem)?.name, spokenAmount(item.gran)], ', ');

/** A step as a coach would call it out: "Squat, 12 reps". Lines are heard with a pause between them. */
export function stepWords({ step, model, items }: ShownStep): string {
  if (step.is_rest)
    return [exerciseWords(model), translate('workouts.nextWorkout'), exerciseWords(model.nextModel)].join(
      '\n',
    );
  if (step.mode !== 'amrap') return join([exerciseWords(model), roundText(step, model.gran)], '\n');
  const exercises = items.map(exerciseWords);
  return [`${WORKOUT_MODES.amrap.title}, ${counted(step.duration ?? 0, 'minute')}`, ...exercises].join('\n');
}

import { State } from '../../../store/state';
import type { ChecklistTourStep } from './inputs';

/** The step that follows each step. The last one, `fastworkouts`, is shown by `MainSection`. */
const NEXT: Record<'first' | 'second', Partial<Record<ChecklistTourStep, ChecklistTourStep>>> = {
  first: { workout: 'fastworkouts', lockMeal: 'fastworkouts' },
  second: { workout: 'challenges', lockMeal: 'fastworkouts', challenges: 'fastworkouts' },
};

export interface ListCards {
  workout: boolean;
  lockMeal: boolean;
  challenges: boolean;
}

/** The step itself, or the next one whose card is on the list. */
function present(step: ChecklistTourStep, version: 'first' | 'second', cards: ListCards): ChecklistTourStep {
  if (!step || step === 'fastworkouts' || cards[step]) return step;
  return present(NEXT[version][step] ?? '', version, cards);
}

export const firstStep = (version: 'first' | 'second', cards: ListCards): ChecklistTourStep =>
  present(State.getUserInfo().focus === 'nutrition' ? 'lockMeal' : 'workout', version, cards);

export const stepAfter = (
  step: ChecklistTourStep,
  version: 'first' | 'second',
  cards: ListCards,
): ChecklistTourStep => present(NEXT[version][step] ?? '', version, cards);

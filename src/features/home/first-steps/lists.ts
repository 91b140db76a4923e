import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

type ListName = 'boarding_list' | 'free_boarding_list';

/** What is done; a list that was skipped counts as empty. */
export function doneSteps(list: ListName): number[] {
  const stored = State.getUserInfo()[list];
  return Array.isArray(stored) ? stored : [];
}

export function withStep(list: ListName, id: number): number[] {
  const done = doneSteps(list);
  return done.includes(id) ? done : [id, ...done];
}

/** Notes a member's step, once. */
export function recordStep(id: number): void {
  if (!doneSteps('boarding_list').includes(id))
    void root.dispatch(updateUserInfo({ boarding_list: withStep('boarding_list', id) }));
}

/** The last of a free user's steps isn't noted by itself, but by the celebration that it opens. */
export function updateBoardingList(onContinue: () => void, onDone: () => void): void {
  const { focus, free_boarding_list } = State.getUserInfo();
  const before = { nutrition: 1, workouts: 2, all: 2 }[focus ?? ''];
  if (Array.isArray(free_boarding_list) && free_boarding_list.length === before) onDone();
  else onContinue();
}

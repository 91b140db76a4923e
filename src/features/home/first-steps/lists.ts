import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

type ListName = 'boarding_list' | 'free_boarding_list';

/** Ids of the finished steps; none if the user has skipped the list. */
export function doneSteps(list: ListName): number[] {
  const stored = State.getUserInfo()[list];
  return Array.isArray(stored) ? stored : [];
}

export function withStep(list: ListName, id: number): number[] {
  const done = doneSteps(list);
  return done.includes(id) ? done : [id, ...done];
}

/** For members only; free users have a list of their own. */
export function recordStep(id: number): void {
  if (!doneSteps('boarding_list').includes(id))
    void root.dispatch(updateUserInfo({ boarding_list: withStep('boarding_list', id) }));
}

/** The last step of a free user isn't saved by `onContinue`: `onDone` opens the celebration, which saves it. */
export function updateBoardingList(onContinue: () => void, onDone: () => void): void {
  const { focus, free_boarding_list } = State.getUserInfo();
  const before = { nutrition: 1, workouts: 2, all: 2 }[focus ?? ''];
  if (Array.isArray(free_boarding_list) && free_boarding_list.length === before) onDone();
  else onContinue();
}

import type { User } from '../../../api/records';
import type { AppState } from './state';

type Id = string | number;
type Left = Pick<AppState, 'leftWorkouts' | 'workoutDetails'>;

/** At a sign-out: the running workout waits until the same user is back, whoever signs in meanwhile. */
export function leaveWorkout({ workoutDetails, leftWorkouts, user }: AppState): Left {
  if (!workoutDetails || user?.id === undefined) return { leftWorkouts };
  return { leftWorkouts: { ...leftWorkouts, [user.id]: workoutDetails } };
}

export function forgetLeftWorkout({ leftWorkouts }: AppState, { user }: { user: Id }): Left {
  const { [user]: _gone, ...others } = leftWorkouts ?? {};
  return { leftWorkouts: others };
}

export function workoutAfterSignIn(state: AppState, { id }: User): Left {
  if (id === undefined || !state.leftWorkouts?.[id]) return {};
  // In place of a guest's: the member has another program.
  return { workoutDetails: state.leftWorkouts[id], ...forgetLeftWorkout(state, { user: id }) };
}

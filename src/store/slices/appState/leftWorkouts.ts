import type { User } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { isGuest } from '../../takeOver';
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

/** A guest's running workout goes along into the new account, unless the member has left one there. */
export function workoutAfterSignIn(state: AppState, { id }: User): Left {
  const { user, workoutDetails } = state;
  if (id !== undefined && state.leftWorkouts?.[id])
    return { workoutDetails: state.leftWorkouts[id], ...forgetLeftWorkout(state, { user: id }) };
  const isBroughtAlong = workoutDetails && isGuest(user) && !sameId(user?.id, id);
  return isBroughtAlong ? { workoutDetails: { ...workoutDetails, subId: null } } : {};
}

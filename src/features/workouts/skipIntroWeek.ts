import { rematch } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';

/** Ends the intro week: the member's own program begins. */
export const skipIntroWeek = (): Promise<boolean> =>
  root.dispatch(rematch({ ...State.getWorkoutInfoFromUserInfo(), orient_status: 'skipped' }));

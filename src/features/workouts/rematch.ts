import type { UserInfo } from '../../api/records';
import { subMatchAndChange } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';

/** Has the program rebuilt, and says so where that fails: the screens here show no error text of the store. */
export async function rematch(info: UserInfo): Promise<boolean> {
  const isMatched = await root.dispatch(subMatchAndChange(info, true, false));
  if (!isMatched && State.getError()) root.dispatch({ type: 'GlobalMessage', data: State.getError() });
  return isMatched;
}

/** Ends the intro week: the member's own program begins. */
export const skipIntroWeek = (): Promise<boolean> =>
  rematch({ ...State.getWorkoutInfoFromUserInfo(), orient_status: 'skipped' });

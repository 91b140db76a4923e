/*
 * Checks that a load counts for the user who began it: user 2 signs in during the load of user 1
 * and can still load at once.
 */
import { SCREEN_IDS } from '../../../api/metricIds';
import { resetStore } from '../../../store/testing';
import { createRefreshLimit } from './createRefreshLimit';

const signIn = (id: number) => void resetStore({ appState: { user: { id } } });

test('a load that ends after a change of users holds up only its own one', async () => {
  const limited = createRefreshLimit(SCREEN_IDS.PERFORMANCE_OVERVIEW);
  signIn(1);
  await limited(async () => signIn(2));
  const read = jest.fn(async () => undefined);
  await limited(read);
  expect(read).toHaveBeenCalledTimes(1);
});

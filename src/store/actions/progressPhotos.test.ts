/*
 * Checks that a photo is requested from the service once, is kept in a form that can be shown, and
 * is loaded anew for the next user.
 */
import { resetStore } from '../testing';
import { getProgressImageWithID } from './progressPhotos';
import { serve } from './testing';

test('a picture is loaded once, and stays with its user', async () => {
  const { dispatch } = resetStore({ appState: { ac: 'Mona', user: { id: 1 } } });
  let data = 'data:png;base64,Mona';
  const calls = serve({ 'GET /user_progress/k1': () => ({ body: { data } }) });
  const load = () => dispatch(getProgressImageWithID('k1'));
  expect([await load(), await load()]).toEqual(Array(2).fill('data:image/png;base64,Mona'));
  expect(calls).toHaveLength(1);

  // The kept picture has to go with its user, or `k1` would still yield Mona's.
  dispatch({ type: 'Logout' });
  dispatch({ type: 'LoginSucc', data: { ac: 'Hoda', user: { id: 2 } } });
  data = 'data:image/png;base64,Hoda';
  expect(await load()).toBe(data);
});

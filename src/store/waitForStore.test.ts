import { root } from './root';
import { resetStore } from './testing';
import { waitForStore } from './waitForStore';

const isBusy = () => Boolean(root.state.appState.busy);

it('acts once on the first outcome, also when it acts with another action', () => {
  const store = resetStore();
  const act = jest.fn(() => void store.dispatch({ type: 'Busy' }));
  waitForStore(() => isBusy() && act);
  store.dispatch({ type: 'Refresh' });
  expect(act).not.toHaveBeenCalled();
  store.dispatch({ type: 'Busy' });
  store.dispatch({ type: 'Busy' });
  expect(act).toHaveBeenCalledTimes(1);
});

it('hears no more once it is over, even of the action that is still being told', () => {
  const store = resetStore();
  const act = jest.fn();
  // Dispatches within a dispatch, so that the other listeners hear of the inner action first.
  const answer = store.subscribe(() => {
    answer();
    store.dispatch({ type: 'Busy' });
  });
  waitForStore(() => isBusy() && act);
  const end = waitForStore(() => act);
  end();
  store.dispatch({ type: 'Busy' });
  expect(act).toHaveBeenCalledTimes(1);
});

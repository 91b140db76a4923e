/*
 * Follows two notices from the service through the store to the card and checks that a dismissal
 * lasts.
 */
import { screen } from '@testing-library/react-native';
import { getFlashes } from '../../store/actions';
import { fakeTime } from '../../store/actions/testing';
import { root } from '../../store/root';
import { openOnline, press, service, wait } from '../../widgets/screen/testing';
import { Notification } from './Notification';

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

it('shows one notice after the other, and none again that was dismissed', async () => {
  service.reset();
  const notification = [
    { id: 1, message: 'New recipes' },
    { id: 2, message: 'New classes' },
  ];
  // Hands the notices to the service, from where getFlashes() loads them like real ones.
  await service.fetch('http://service/control/flashes', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ notification }),
  });
  await openOnline(Notification, { state: { appState: { ac: service.tokenOf('member') } } });
  const shown = () => screen.queryAllByText(/^New/).map(({ props }) => props.children);
  const load = async () => {
    void root.dispatch(getFlashes());
    await wait(1000);
  };
  await load();
  expect(shown()).toEqual(['New recipes']);
  // The first pass leaves the second notice, the next leaves none. Loading again after each press
  // shows that the service knows of the dismissal too, and that the notice wasn't just removed
  // from the store.
  for (const left of [['New classes'], []]) {
    await press('تمام', 1000);
    expect(shown()).toEqual(left);
    await load();
    expect(shown()).toEqual(left);
  }
});

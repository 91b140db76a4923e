/*
 * Runs the whole screen against a fake service and clock: opening it, moving the ruler, saving,
 * and reading which requests went out. The second test adds a running challenge, which limits when
 * and how far the weight may change.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { date, dayOf } from '../../../platform/dates';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { press, service, wait } from '../../../widgets/screen/testing';
import { openProgress } from '../testing';
import { UserProgress } from './UserProgress';

// Noon hasn't come on 6 May 2026. The fixed day is what makes the expected '11th May' below hold.
beforeEach(() => void fakeTime(new Date(2026, 4, 6, 10)));
afterEach(() => jest.useRealTimers());

const open = (info: object) =>
  openProgress(UserProgress, { info: { weight: 80.4, fat: 25, ...info }, params: { level: 'Level 1' } });

/**
 * The period reaches from nine days ago to nine days ahead, so the challenge is running on the
 * fake today.
 */
const joinChallenge = () => {
  const period = { from: dayOf(date().subtract(9, 'day')), to: dayOf(date().add(9, 'day')) };
  const subscriptionsChallenges = [{ id: 'c', info: { details: { period } } }];
  const data = { challenges: [], subscriptionsChallenges, user_subscriptions: [] };
  act(() => void root.dispatch({ type: 'GET_CHALLENGES', data }));
};

/** Path and body of all requests that save something. */
const sent = () => service.log.filter(({ method }) => method !== 'GET').map(({ path, body }) => [path, body]);

const ruler = () => screen.getByLabelText('Change your weight');
async function changeWeight() {
  fireEvent.press(screen.getByRole('button', { name: /^Has your weight changed/ }));
  await wait(500);
}
/**
 * The ruler has 8 points per kilogram, counted from its lowest weight. 'Save' only closes the
 * sheet; the request needs 'Save and continue'.
 */
async function moveTo(kilograms: number) {
  await changeWeight();
  const list = ruler().findByType(ScrollView);
  fireEvent(list, 'contentSizeChange', 5000, 70);
  fireEvent.scroll(list, {
    nativeEvent: { contentOffset: { x: (kilograms - ruler().props['aria-valuemin']) * 8, y: 0 } },
  });
  await press('Save', 500);
}

// The first visit changes nothing and must send nothing. In the second, only the weight moves, so
// the body fat of 25 must be missing from the request.
it('reports what has changed, and nothing else', async () => {
  const { stack } = await open({});
  await press('Save and continue', 1000);
  expect([stack(), sent()]).toEqual([['Tabbed'], []]);

  await open({});
  await moveTo(78);
  await press('Save and continue', 1000);
  expect(sent()).toEqual([
    ['/api/user/info', { info: { weight: 78 } }],
    ['/metric/metric', expect.objectContaining({ metric: expect.arrayContaining(['current_weight']) })],
  ]);
});

// Last reported on 4 May, two days before, so the next report is possible a week later, on the
// 11th.
it('takes a weight in a challenge only once a week, and near the last one', async () => {
  await open({ s_last_weight_update: date().subtract(2, 'day').toISOString() });
  joinChallenge();
  await changeWeight();
  expect(screen.getByText(/You can do it again on 11th May$/)).toBeOnTheScreen();
  await press('Got it', 500);

  // Eight days are more than the week, so the same press now opens the ruler.
  State.getUserInfo().s_last_weight_update = date().subtract(8, 'day').toISOString();
  await changeWeight();
  // 5 kg around 80.4 is 75.4 to 85.4, which leaves 76 to 85 in whole kilograms.
  expect(ruler().props).toMatchObject({ 'aria-valuemin': 76, 'aria-valuemax': 85 });
  screen.getByText(/by more than 5 kg$/);
});

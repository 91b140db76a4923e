import { fireEvent, screen } from '@testing-library/react-native';
import type { QuickChallengeProgress } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { events, press } from '../../../widgets/screen/testing';
import { Active30DayWorkout } from './Active30DayWorkout';
import { Challenges } from './Challenges';
import { openCard } from './testing';

beforeEach(() => fakeTime());
afterEach(() => jest.useRealTimers());

/** The last day that was done of each; 0 is joined, but not begun. */
const following = (...days: [id: number, day: number, week?: number][]) => ({
  kept: {
    fwsState: {
      currentChallenges: days.map(([challenge_id, day, week = 1]) => ({
        challenge_id,
        progress: { follow: { day, week } },
      })) as QuickChallengeProgress[],
    },
  },
});
const daysDone = () => screen.getAllByText(/\/ 30/).map(({ props }) => props.children);

test('who has begun none is offered the list', async () => {
  const { shown } = await openCard(Challenges, following([41, 0]));
  await press('Choose a challenge');
  expect(shown()).toEqual([
    'DetailedFastWorkouts',
    { item: expect.objectContaining({ type: 'challenges' }) },
  ]);
  expect(events.slice(-1)).toEqual([['Clickonchecklist', { type: 'Addchallenge' }]]);
});

test('those that were begun tell their days, at most thirty, also when the feed lacks them', async () => {
  const { shown } = await openCard(Challenges, following([42, 1], [99, 1, 5], [41, 6, 5]));
  expect(daysDone()).toEqual(['1 / 30 days', '29 / 30 days', '30 / 30 days']);
  expect(screen.getAllByText('Done')).toHaveLength(1);
  fireEvent.press(screen.getByText('البلانك'));
  expect(events.slice(-1)).toEqual([['Checkfastworkouts', { type: 'challenges', key: 'plank' }]]);
  expect(shown()).toMatchObject(['Singleworkouts', { type: 'challenges', card: { id: 41, active_day: 35 } }]);
  fireEvent.press(screen.getByText('29 / 30 days', { includeHiddenElements: true }));
  expect(shown()).toMatchObject(['Singleworkouts', { card: { id: 99 } }]);
});

test('a member sees those of the feed, in its order', async () => {
  const { shown } = await openCard(Active30DayWorkout, following([42, 3], [99, 2], [43, 0], [41, 1]));
  expect(daysDone()).toEqual(['1 / 30 days', '3 / 30 days']);
  fireEvent.press(screen.getByText('السكوات'));
  expect(shown()).toMatchObject(['Singleworkouts', { type: 'challenges', card: { id: 42, active_day: 4 } }]);
});

/*
 * Tests the two cards for 30-day challenges: `Challenges` for free users and `Active30DayWorkout`
 * for members. `following` builds the stored progress, `openCard` draws a card with it, and
 * `daysDone` reads the counters from the screen. The tests then press cards and compare the route
 * and the recorded events. Challenges 41 and 42 are in the feed, 99 is not.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ChallengePreviewDay, QuickChallengeProgress } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { events, press } from '../../../widgets/screen/testing';
import { Active30DayWorkout } from './Active30DayWorkout';
import { Challenges } from './Challenges';
import { openCard } from './testing';

beforeEach(() => fakeTime());
afterEach(() => jest.useRealTimers());

/** Stored challenges, each with the last day that was done: 0 if it was joined but not begun. */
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
/**
 * Finds counters out of thirty only, in the order of the screen; one such as "9 / 9 days" would
 * not be matched.
 */
const daysDone = () => screen.getAllByText(/\/ 30/).map(({ props }) => props.children);

// Challenge 41 was joined but has day 0, so it doesn't count as begun.
test('who has begun none is offered the list', async () => {
  const { shown } = await openCard(Challenges, following([41, 0]));
  await press('Choose a challenge');
  expect(shown()).toEqual([
    'DetailedFastWorkouts',
    { item: expect.objectContaining({ type: 'challenges' }) },
  ]);
  expect(events.slice(-1)).toEqual([['Clickonchecklist', { type: 'Addchallenge' }]]);
});

// Days add up over weeks of seven: week 5, day 1 is 4 * 7 + 1 = 29, and week 5, day 6 is 34, shown
// as 30. Only the counter is capped: the route gets `active_day` 35, the day after the last one
// done.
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

// Stored as 42, 99, 43, 41, but shown as 41 and then 42. Challenge 99 is dropped because the feed
// lacks it, and 43 has not been begun.
test('a member sees those of the feed, in its order', async () => {
  const { shown } = await openCard(Active30DayWorkout, following([42, 3], [99, 2], [43, 0], [41, 1]));
  expect(daysDone()).toEqual(['1 / 30 days', '3 / 30 days']);
  fireEvent.press(screen.getByText('السكوات'));
  expect(shown()).toMatchObject(['Singleworkouts', { type: 'challenges', card: { id: 42 } }]);
});

test.each([
  ['free', Challenges],
  ['member', Active30DayWorkout],
] as const)(
  'counts the days that a challenge has, also once its details are gone (%s)',
  async (sample, Card) => {
    // Week 2, day 2 is 7 + 2 = 9 days done.
    const { store } = await openCard(Card, { sample, ...following([42, 2, 2]) });
    const isShown = (text: string) => screen.queryByText(text) !== null;
    expect(isShown('9 / 30 days')).toBe(true);
    const items = Array.from({ length: 9 }, (_, id) => ({ id })) as ChallengePreviewDay[];
    // The order matters: the nine preview days first bring the total down from 30 to 9, and the
    // empty list then has to leave it at 9.
    for (const previewCards of [[{ id: '42', items }], []]) {
      act(() => void store.dispatch({ type: 'GET_CURRENT_CARD_PREVIEW', previewCards }));
      expect(isShown('9 / 9 days')).toBe(true);
    }
  },
);

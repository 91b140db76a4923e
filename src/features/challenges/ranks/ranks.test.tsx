/*
 * Tests the leaderboard screen and the short preview of it, rendered with a stored challenge and a
 * fixed set of rows. The expected texts follow from the arithmetic in `weights.ts`, with 200
 * points for a kilo. Time is faked before each test because the rows and the challenge's period
 * are dated relative to now.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { LeaderBoardRow } from '../../../api/records';
import { date, dayOf } from '../../../platform/dates';
import { fakeTime } from '../../../store/actions/testing';
import { events, openOnline, press, wait } from '../../../widgets/screen/testing';
import { Leaderboard } from './Leaderboard';
import { RankedList } from './RankedList';
import { rankRows } from './rankRows';

const ME = 7;
/**
 * A negative count gives a day in the future: the challenge below began 10 days ago and ends in 20
 * days.
 */
const daysAgo = (days: number) => date().subtract(days, 'day').toISOString();
const row = (u_id: number, name: string, value: number, more: Partial<LeaderBoardRow> = {}) => ({
  u_id,
  value,
  user: { id: u_id, name },
  ...more,
});

const challenge = {
  id: 'c-1',
  info: { details: { period: { from: dayOf(daysAgo(10)), to: dayOf(daysAgo(-20)) } } },
};
const state = {
  appState: { selectedLanguage: 3 as const, user: { id: ME, info: { goal: ['Losing Fat'] } } },
  challengesState: { subscriptionsChallenges: [challenge], scoreSchema: { pointsPerKg: 200 } },
};
const others = ['AnotherProfileScreen', 'CalculatePoints'];

beforeEach(() => fakeTime());
afterEach(() => jest.useRealTimers());

/**
 * The data goes in as it is, without `rankRows`, so a test must list its rows in the order of
 * rank. `userRank` is fixed at 2, which is where the first test puts the user.
 */
const openRanking = (...data: LeaderBoardRow[]) =>
  openOnline(Leaderboard, {
    state,
    others,
    params: { leaderBoard: { data, userRank: 2 }, challengeId: 'c-1', challengeInbodyFrequency: 'two_weeks' },
  });

it('shows who is ahead by how much, and whose body scan is up to date', async () => {
  const { shown } = await openRanking(
    row(1, 'Mona Hassan Ali', 99.01, { challenge_weight_points: 250, last_updated_inbody: daysAgo(3) }),
    row(ME, 'Sara', 99.01, { challenge_weight_points: 70, last_updated_inbody: daysAgo(12) }),
    row(3, 'Ali Omar', -3.5, { challenge_weight_points: -150 }),
  );
  // 250 / 200 = 1.25 becomes 1.3 kg. 70 / 200 = 0.35 is stored as slightly less, so `toFixed`
  // gives 0.3. A gain of 150 / 200 = 0.75 kg is shown as 0, and so are the -3.5 points.
  for (const text of ['1.3 kg', '0.3 kg', '0 kg', '0 pts']) expect(screen.getByText(text)).toBeTruthy();
  // Points are rounded up, so 99.01 reads as 100 for both members.
  expect(screen.getAllByText('100 pts')).toHaveLength(2);
  // One label for three rows: the scans are 3 days old, 12 days old, which is before the challenge
  // began, and missing.
  expect(screen.getAllByLabelText('InBody photo up to date')).toHaveLength(1);
  // The user's own row doesn't open a profile.
  fireEvent.press(screen.getByText('Sara'));
  expect(shown()[0]).toBe('Tested');
  fireEvent.press(screen.getByText('Ali Omar'));
  expect(shown()).toEqual(['AnotherProfileScreen', { userId: 3 }]);
});

it("tells a member's weight on demand, as far as it is known", async () => {
  await openRanking(
    row(1, 'Mona', 300, { challenge_weight_points: 300, weight: 80.7, weight_updatedAt: daysAgo(2) }),
    row(3, 'Ali', 0),
  );
  // The weight of 80.7 is cut to 80, and the 300 points stand for 1.5 kg lost, which makes the
  // previous weight 81.5.
  await press('Weight of Mona', 1000);
  for (const text of ['Last update 2 days ago', '81.5 kg', '80 kg', 'Lose fat'])
    expect(screen.getByText(text)).toBeTruthy();
  // The first bubble has to be gone before the next one opens, or its texts would still be found
  // by the queries that expect none.
  fireEvent.press(screen.getByTestId('around the bubble'));
  await wait(1000);
  await press('Weight of Ali', 1000);
  expect(screen.queryByText(/Last update|Previous weight|Current weight/)).toBeNull();
  expect(screen.getByText('Lose fat')).toBeTruthy();
});

it('opens from a link, with nobody in it, and explains the points', async () => {
  // Without params there is no `leaderBoard`, which is how the screen starts when it is opened
  // from a link.
  const { shown } = await openOnline(Leaderboard, { state, others });
  expect(screen.getByText('No ranking yet')).toBeTruthy();
  await press('See how points are counted');
  expect(shown()[0]).toBe('CalculatePoints');
  expect(events).toEqual([['challenge_how_points_calculated']]);
});

it('previews the first ten', async () => {
  // Twelve rows, from 100 points down to 89, so sorting keeps their order and the preview has two
  // to leave out.
  const rows = Array.from({ length: 12 }, (_, place) => row(place + 1, `Member ${place}`, 100 - place));
  const { data = [], userRank } = rankRows({ data: rows });
  await openOnline(() => <RankedList rows={data} userRank={userRank} onDetails={() => undefined} />, {
    state,
  });
  expect(screen.getAllByText(/^Member/)).toHaveLength(10);
});

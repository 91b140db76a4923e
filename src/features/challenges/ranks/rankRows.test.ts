/*
 * Checks the order of members and the user's rank that `rankRows` derives from the service's list.
 */
import { resetStore } from '../../../store/testing';
import { rankRows } from './rankRows';

const ME = 7;
const row = (u_id: number, value?: number) => ({ u_id, value });
const ranked = (...data: ReturnType<typeof row>[]) => {
  const { data: rows = [], userRank } = rankRows({ status: true, data });
  return [rows.map(({ u_id }) => u_id), userRank];
};

// `rankRows` looks up the user's id in the store, so it must be there before each case.
beforeEach(() => void resetStore({ appState: { user: { id: ME } } }));

// In the last case the missing value counts as 0, which puts the user between 1 and -4, at rank 2.
it.each([
  ['ties stay as the service sent them', [row(1, 50), row(2, 80), row(ME, 80)], [2, ME, 1], 2],
  ['the user alone', [row(ME, 0)], [ME], 1],
  ['the user is not in it', [row(1, 3), row(2, 12.5)], [2, 1], undefined],
  ['lost points and none', [row(1, -4), row(ME), row(2, 1)], [2, ME, 1], 2],
])('ranks by points: %s', (_, rows, order, userRank) => expect(ranked(...rows)).toEqual([order, userRank]));

it('has nobody to show where the list is missing', () => expect(rankRows({ status: true })).toEqual({}));

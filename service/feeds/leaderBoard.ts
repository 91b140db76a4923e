import type { LeaderBoardRow } from '../../src/api/records';
import { date } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { readingsOf } from '../metrics/readingsOf';
import { type Language, say } from '../words';
import { CHALLENGES, isIn, periodOf } from './challenges';
import { memberById } from './members';

const POINTS_PER_KILO = 200;
/** Points that the user has earned with workouts, meals and water. */
const ACTIVITY = 240;

/** `weighed` and `scanned`: days since the last weight and the last body scan; undefined if there is none. */
type Standing = [
  id: number,
  points: number,
  kilos: number,
  weight: number,
  weighed?: number,
  scanned?: number,
];

/** Unsorted, as from the real service. The third member has as many points as the sample member. */
const STANDINGS: readonly Standing[] = [
  [201, 705, 3.1, 92.4, 1, 2],
  [202, 540, 2.25, 71, 3],
  [203, 380, 1.5, 84.6, 0, 40],
  [204, 1260, 5.9, 68.2, 2, 1],
  [205, 910, 4, 88, 5, 4],
  [206, 245, 0.9, 63.5, 6],
  [207, 60, -0.5, 79.9, 9],
  [208, 424.2, 1.8, 66, 4, 3],
  [209, 130, 0.35, 74.3, 12],
  [210, 300, 1.2, 101.5, 7],
  [211, 15.5, 0, 58],
];

const daysAgo = (days?: number) =>
  days === undefined ? undefined : date().subtract(days, 'day').toISOString();

/** Unsorted: the user who asks comes last, if he or she has joined. */
export function createLeaderBoard(challenge: string, account: Account, language: Language): LeaderBoardRow[] {
  const rows: LeaderBoardRow[] = STANDINGS.map(([id, value, kilos, weight, weighed, scanned]) => ({
    u_id: id,
    value,
    challenge_weight_points: kilos * POINTS_PER_KILO,
    weight,
    weight_updatedAt: daysAgo(weighed),
    last_updated_inbody: daysAgo(scanned),
    user: { id, name: say(memberById(id)!.name, language), profile_pic: `profiles/${id}.jpg` },
  }));
  if (!isIn(account, challenge)) return rows;
  const { id, info } = account.user;
  const period = periodOf(CHALLENGES.find(({ id }) => id === challenge)!, account);
  const earned = Math.round(-readingsOf(account).change('current_weight', period) * POINTS_PER_KILO);
  rows.push({
    u_id: id,
    value: earned + ACTIVITY,
    challenge_weight_points: earned,
    weight: Number(info.weight ?? 0),
    weight_updatedAt: info.s_last_weight_update ?? daysAgo(2),
    last_updated_inbody: info.last_updated_inbody,
    user: { id, name: info.name ?? '', profile_pic: info.profile_pic ?? '' },
  });
  return rows;
}

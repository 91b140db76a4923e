import type { GameInfo } from '../../api/records';

export interface OwnGameInfo extends GameInfo {
  /** Counted from 0, because the service's record hasn't come since the sign-in. */
  isFromZero?: true;
}

type Counts = Record<string, number>;

const countsOf = (counts: Counts): Counts =>
  Object.fromEntries(Object.entries(counts).map(([id, count]) => [id, Number(count)]));

/**
 * Repairs the service's record for counting. Numbers may come as texts, an empty map as a list (which would lose its
 * entries when saved), and a list with gaps as a map.
 */
export function readGameInfo(info?: GameInfo): GameInfo | undefined {
  if (!info) return info;
  const read: GameInfo = { ...info };
  if (info.points != null) read.points = Number(info.points);
  if (info.level_id != null) read.level_id = Number(info.level_id);
  if (info.badges) read.badges = Object.values(info.badges);
  if (info.actions) read.actions = countsOf(info.actions);
  if (info.actions_per_day)
    read.actions_per_day = Object.fromEntries(
      Object.entries(info.actions_per_day).map(([day, counts]) => [day, countsOf(counts)]),
    );
  return read;
}

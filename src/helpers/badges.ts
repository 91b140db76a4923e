import type { BadgeRow } from '../api/records';
import { sameId } from '../runtime/sameId';
import { State } from '../store/state';

/** Undefined if the service no longer has the badge. */
export const badgeOf = (id: number | string): BadgeRow | undefined =>
  State.getBadges().find((badge) => sameId(badge.id, id));

const forUser = (male?: string, female?: string): string =>
  (State.getUserGender() === 'male' ? male : female) ?? '';

export const badgeTitle = (badge?: Partial<BadgeRow>): string =>
  forUser(badge?.title_male, badge?.title_female);

/** The content path of a badge's picture. Badges that aren't earned yet have another one. */
export function badgePicture(badge?: Partial<BadgeRow>, isEarned = true): string {
  const path = forUser(badge?.icon_male, badge?.icon_female);
  return isEarned || !path ? path : path.replace(/(\.[^./]*)?$/, '_disabled$1');
}

const CUT = 8;

/** Cuts a title that is longer than `longest` after `CUT` characters. */
export const cutTitle = (title: string, longest = CUT): string =>
  title.length <= longest ? title : `${title.slice(0, CUT)}...`;

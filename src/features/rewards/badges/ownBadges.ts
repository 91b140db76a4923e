import type { BadgeRow } from '../../../api/records';
import { badgeOf, badgePicture } from '../../../helpers/badges';
import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';

const isEarned = ({ id }: BadgeRow): boolean => State.getUserBadges().some((own) => sameId(own, id));

/** How a badge looks to the user: grey until it is earned. */
export const lookOf = (badge: BadgeRow) => {
  const active = isEarned(badge);
  return { id: badge.id, icon: badgePicture(badge, active), active };
};

/** The first badges that the user has earned, then those still to earn. */
export function firstBadges(count: number): BadgeRow[] {
  const earned = State.getUserBadges().flatMap((id) => badgeOf(id) ?? []);
  return [...earned, ...State.getBadges().filter((badge) => !isEarned(badge))].slice(0, count);
}

import type { TextKey } from '../../i18n';

interface Rung {
  size: number;
  /** How many friends must have joined for it to be reached. */
  reachedAt: number;
  opensAt: number;
  label: TextKey;
}

/** Friends who have joined lead from rung to rung. */
export const referralLadder: readonly Rung[] = [
  { size: 1, reachedAt: 1, opensAt: 1, label: 'Profile.Invitation.whenInvitingOne' },
  { size: 4, reachedAt: 5, opensAt: 1, label: 'Profile.Invitation.whenInvitingFour' },
  { size: 6, reachedAt: 11, opensAt: 5, label: 'Profile.Invitation.whenInvitingSix' },
  { size: 10, reachedAt: 21, opensAt: 11, label: 'Profile.Invitation.whenInvitingTen' },
];

export const isLadderDone = (friends: number): boolean => friends >= 21;

/** How far that many friends lead on a rung. */
export function standingOn({ size, reachedAt, opensAt }: Rung, friends: number) {
  const remaining = Math.max(reachedAt - friends, 0);
  const isOpen = friends >= opensAt;
  return {
    isOpen,
    isReached: friends >= reachedAt,
    share: isOpen ? (size - remaining) / size : 0,
    /** Only said once the rung was begun. */
    remaining: isOpen && remaining < size ? remaining : 0,
  };
}

import type { TextKey } from '../../i18n';

interface Rung {
  size: number;
  /** Number of joined friends at which the rung is reached. */
  reachedAt: number;
  opensAt: number;
  label: TextKey;
}

/** All numbers are friends who have joined. `size` is how many the rung itself takes. */
export const referralLadder: readonly Rung[] = [
  { size: 1, reachedAt: 1, opensAt: 1, label: 'Profile.Invitation.whenInvitingOne' },
  { size: 4, reachedAt: 5, opensAt: 1, label: 'Profile.Invitation.whenInvitingFour' },
  { size: 6, reachedAt: 11, opensAt: 5, label: 'Profile.Invitation.whenInvitingSix' },
  { size: 10, reachedAt: 21, opensAt: 11, label: 'Profile.Invitation.whenInvitingTen' },
];

export const isLadderDone = (friends: number): boolean => friends >= 21;

/** How far a user with this many friends has come on a rung. */
export function standingOn({ size, reachedAt, opensAt }: Rung, friends: number) {
  const remaining = Math.max(reachedAt - friends, 0);
  const isOpen = friends >= opensAt;
  return {
    isOpen,
    isReached: friends >= reachedAt,
    share: isOpen ? (size - remaining) / size : 0,
    /** Friends still missing on this rung. 0 until its first friend has joined. */
    remaining: isOpen && remaining < size ? remaining : 0,
  };
}

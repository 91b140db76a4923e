import type { UserUpdateInfo } from './inputs';

/** Not built yet: its place in the free users' lists is kept. */
export const InviteFriend = (_inputs: { userUpdateInfo: UserUpdateInfo }) => null;

/** How users are shown: their picture, their kind of membership, the head of their profile. */

export { FreeBadge } from './FreeBadge';
export { PersonCard, personLine } from './PersonCard';
export { TrivonaUserAvatar } from './TrivonaUserAvatar';
export { TrivonaUserType } from './TrivonaUserType';

/** People as the app shows them: their picture, what kind of user they are, the head of their profile. */

export { FreeBadge } from './FreeBadge';
export { PersonCard, personLine } from './PersonCard';
export { TrivonaUserAvatar } from './TrivonaUserAvatar';
export { TrivonaUserType } from './TrivonaUserType';

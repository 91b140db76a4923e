import { date } from '../../../platform/dates';
import { isOwn } from '../timeline/administrator';

/** An earlier attempt to send something counts for this long. */
const RECENT_MINUTES = 60;

/** Whether the user wrote this a short while ago, so that it may come from an attempt that seemed to have failed. */
export const isRecentOwn = ({ user, createdAt }: { user?: { id?: unknown }; createdAt?: string }): boolean =>
  isOwn(user) && Math.abs(date().diff(createdAt, 'minute')) < RECENT_MINUTES;

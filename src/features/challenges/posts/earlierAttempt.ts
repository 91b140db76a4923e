import { date } from '../../../platform/dates';
import { isOwn } from '../timeline/administrator';

/** So long an earlier attempt may have been ago. */
const RECENT_MINUTES = 60;

/** Whether the user wrote it a short while ago: then it may be what seemed to have failed. */
export const isRecentOwn = ({ user, createdAt }: { user?: { id?: unknown }; createdAt?: string }): boolean =>
  isOwn(user) && Math.abs(date().diff(createdAt, 'minute')) < RECENT_MINUTES;

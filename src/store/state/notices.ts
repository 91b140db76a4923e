import type { Notice } from '../../api/records';
import { root } from '../root';
import { getAppState } from './access';

export const getNotificationsList = (): Notice[] => getAppState().notificationsList || [];

type NewNotice = Omit<Notice, 'id'> & { id?: Notice['id'] };

export function addNotification(notice: NewNotice): Notice[] {
  const now = Date.now();
  notice.appeared = false;
  notice.createdAt = notice.createdAt || now;
  notice.id = notice.id || now;
  const notificationsList = [notice as Notice, ...getNotificationsList()];
  root.dispatch({ type: 'SET_NOTIFICATIONS_LIST', notificationsList });
  return notificationsList;
}

export const getPopUps = () => getAppState().popup;

export const intercomUnreadMessageCount = (): number => getAppState().intercom_messages ?? 0;

/** Unread messages of the coach, whose sender id is 0. */
export const unreadMessageCount = (): number =>
  (getAppState().messages ?? []).filter(({ status, sender_id }) => status === 'Pending' && sender_id == 0)
    .length;

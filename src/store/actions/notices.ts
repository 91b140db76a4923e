/*
 * Changes the list of notices in the store and tells the server about dismissed ones. Deleting and
 * marking both read the current list from `State` and dispatch a whole new one through
 * `setNotificationsList`. Only `flashDeactive` sends a request, and it leaves the list as it is.
 */
import { API } from '../../api/API';
import type { Notice } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { State } from '../state';
import type { Action, Deferred } from '../types';
import { request } from './protocol';

type NoticeId = Notice['id'];

export const setNotificationsList = (notificationsList: Notice[]): Action => ({
  type: 'SET_NOTIFICATIONS_LIST',
  notificationsList,
});

export const addNotification =
  (notice: Parameters<typeof State.addNotification>[0]): Deferred<Notice[]> =>
  () =>
    State.addNotification(notice);

/**
 * An unknown id removes nothing, but the list is still dispatched.
 */
export const deleteNotification =
  (id: NoticeId): Deferred<Action> =>
  (dispatch) =>
    dispatch(setNotificationsList(State.getNotificationsList().filter((notice) => !sameId(notice.id, id))));

export const deleteAllNotifications = (): Action => setNotificationsList([]);

export const makeNotificationAppeared =
  (id: NoticeId): Deferred<Action> =>
  (dispatch) => {
    const list = State.getNotificationsList();
    for (const notice of list) if (sameId(notice.id, id)) notice.appeared = true;
    // The notices were changed in place, so the copied array is what shows a comparison by
    // reference that something is new.
    return dispatch(setNotificationsList([...list]));
  };

export const popNotification = (): Action => ({ type: 'PopNotification' });

/** Tells the server that the user has dismissed a notice or a popup. */
export const flashDeactive =
  (id: NoticeId): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, { call: () => API.FlashDeactive(id) });

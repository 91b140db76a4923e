import { HttpFailure, UPLOAD_TIMEOUT } from '../../platform/http';
import { path } from '../paths';
import type { InvitedFriend, UserAction } from '../records';
import { listOf, recordOf } from './answers';
import { FeedCalls } from './FeedCalls';
import { formOf, type StatusAnswer } from './MainCatalogue';

interface InvitedFriends {
  data?: { InviteMylist?: InvitedFriend[] | null };
}

/** The list may be missing if the user has no invited friends yet. */
function friendsOf(answer: InvitedFriends) {
  const friends = recordOf(answer).data?.InviteMylist;
  return { data: { InviteMylist: friends ? listOf(friends) : [] } };
}

const isMissing = (failure: unknown): boolean =>
  failure instanceof HttpFailure && failure.response?.status === 404;

/** Progress photos (`data` is a picture as Base64 text), invitations and logs. */
export class ProgressCalls extends FeedCalls {
  UserProgressUpload(data: string) {
    return this.call<{ key: string }>(
      'POST',
      '/user_progress',
      { form: { data }, timeout: UPLOAD_TIMEOUT },
      recordOf,
    );
  }

  /**
   * Resolves without `data` if the photo has been deleted: after an interrupted deletion the list may still name it.
   */
  async UserProgressGet(key: string): Promise<{ data?: string }> {
    try {
      const url = this.apiUrl + path`/user_progress/${key}`;
      const { data } = await this.instance.request<{ data?: string }>('GET', url);
      return recordOf(data);
    } catch (failure) {
      if (isMissing(failure)) return {};
      throw this.GetErrorData(failure);
    }
  }

  /** Also resolves if the photo was already deleted. */
  async UserProgressDel(key: string): Promise<void> {
    const url = this.apiUrl + path`/user_progress/${key}`;
    try {
      await this.instance.request('DELETE', url);
    } catch (failure) {
      if (!isMissing(failure)) throw this.GetErrorData(failure);
    }
  }

  UserShareUpload(data: string) {
    return this.call<StatusAnswer>('POST', '/share', { form: { data }, timeout: UPLOAD_TIMEOUT });
  }

  ProgressLog(count: number, type: string) {
    return this.call<StatusAnswer>('POST', '/progress', { form: formOf({ count, type }) });
  }

  ProgressLogBulk(items: unknown) {
    return this.call<StatusAnswer>('POST', '/progress/bulk', { json: items });
  }

  /** Resolves with the name of the inviting friend, or "1" if it isn't known. */
  InviteActivate(token: string, promo: string) {
    return this.call('POST', '/invite/activate', { form: formOf({ token, promo }) }, (name: unknown) =>
      typeof name === 'string' ? name : '1',
    );
  }

  InviteMylist() {
    return this.call('GET', '/invite/my_list', {}, friendsOf);
  }

  EventLog(name: string, content: string) {
    return this.call<StatusAnswer>('POST', '/event', { form: formOf({ name, content }) });
  }

  LogUserActions(actions: UserAction[], calc_points = true) {
    return this.report<StatusAnswer>('/useraction/log_actions', { json: { actions, calc_points } });
  }

  mobileLog(record: object) {
    return this.call<StatusAnswer>('POST', '/log/mobile', { json: record });
  }
}

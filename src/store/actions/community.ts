import { API } from '../../api/API';
import type { FeedComment, FeedInteraction, FeedPost, FeedReport, PostKey } from '../../api/records';
import { services } from '../../runtime/services';
import { noteFailure } from '../noteFailure';
import { root } from '../root';
import { State } from '../state';
import type { Deferred } from '../types';
import { request } from './protocol';

type NewPost = Pick<FeedPost, 'title' | 'description' | 'image'> & { timeline_id: string };
type CommentKey = Pick<FeedComment, 'post_id' | 'id' | 'timeline_id'>;
type NewComment = Pick<FeedComment, 'content' | 'timeline_id' | 'post_id'>;

/** A failure shows only in the result. */
const fetchFor = <Answer>(call: () => Promise<Answer>, done?: (answer: Answer) => void): Promise<boolean> =>
  request(root.dispatch, { call, onSuccess: done });

/**
 * Like `fetchFor`, for what the user does: the reason of a failure is stored, and the caller shows it with
 * `tellFailure`.
 */
const send = <Answer>(call: () => Promise<Answer>, done?: (answer: Answer) => void): Promise<boolean> =>
  request(root.dispatch, { call, onSuccess: done, onFailure: noteFailure });

/** For the next page, `startKey` is the last post's "timeline,id". */
export const getChallengePosts =
  (
    timelineId: string,
    limit = 200,
    startKey = '',
    done?: (page: FeedPost[]) => void,
  ): Deferred<Promise<boolean>> =>
  () =>
    fetchFor(() => API.challengePosts(timelineId, limit, startKey), done);

/** Rejects after a failure, which the caller has to show. */
export function getPost(post: PostKey) {
  return API.getPost(post);
}

export function addPost(post: NewPost, done?: (post: FeedPost) => void): Promise<boolean> {
  const { description, ...rest } = post;
  const { name, profile_pic } = State.getUserInfo();
  const user = { id: State.getUser().id ?? 0, name, profile_pic };
  return request(root.dispatch, {
    call: () => API.addPost(description?.trim() ? post : rest),
    // The feed shows the author at once, and the answer doesn't name one.
    onSuccess: (stored) => done?.({ ...stored, user }),
    onFailure: (reason) => {
      noteFailure(reason);
      services.FacebookManager.event('post', { type: post.image ? 'pic' : 'text', status: false });
    },
  });
}

export const deletePost = (post: PostKey, done?: () => void) => send(() => API.deletePost(post), done);

export const pinPost = (timelineId: string, postId: number, done?: () => void) =>
  send(() => API.pinPost(timelineId, postId), done);

export const deletePinPost = (timelineId: string, postId: number, done?: () => void) =>
  send(() => API.removePinPost(timelineId, postId), done);

export const getComments = (
  postId: number,
  limit = 10,
  startKey = '',
  done?: (page: FeedComment[]) => void,
): Promise<boolean> => fetchFor(() => API.getComments(postId, limit, startKey), done);

export const addComment = (comment: NewComment, done?: (stored: FeedComment) => void) =>
  send(() => API.addComment(comment), done);

export const deleteComment = (comment: CommentKey, done?: () => void) =>
  send(() => API.deleteComment(comment), done);

export const likePost = (interaction: FeedInteraction) => fetchFor(() => API.likePost(interaction));
export const unlikePost = (interaction: FeedInteraction) => fetchFor(() => API.unlikePost(interaction));

export const addReport = (report: FeedReport, done?: () => void) => send(() => API.addReport(report), done);

export async function getUserPublicInfo(id: string | number) {
  try {
    return await API.userPublicInfo(id);
  } catch {
    return undefined;
  }
}

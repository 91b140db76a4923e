import type { FeedPost, PostKey } from '../../../api/records';
import { HttpFailure } from '../../../platform/http';
import { getPost } from '../../../store/actions';

/** Whether the service has said that the post doesn't exist. Any other error says nothing about it. */
const tellsOfNone = (reason: unknown): boolean =>
  reason instanceof HttpFailure ? reason.response?.status === 404 : !(reason instanceof Error);

/** Loads a post; null if it doesn't exist. Rejects if that can't be found out. */
export const findPost = (post: PostKey): Promise<FeedPost | null> =>
  getPost(post).catch((reason) => {
    if (tellsOfNone(reason)) return null;
    throw reason;
  });

/**
 * Whether the post no longer exists. If the answer to a deletion was lost, the next attempt is refused although the
 * post is gone.
 */
export const isGone = (post: FeedPost): Promise<boolean> =>
  findPost(post).then(
    (found) => !found,
    () => false,
  );

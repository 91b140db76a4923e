import type { FeedPost, PostKey } from '../../../api/records';
import { HttpFailure } from '../../../platform/http';
import { getPost } from '../../../store/actions';

/** Whether the service has said that there is no such post, as opposed to nothing that could be understood. */
const tellsOfNone = (reason: unknown): boolean =>
  reason instanceof HttpFailure ? reason.response?.status === 404 : !(reason instanceof Error);

/** The post as the service has it, or null when it has none. Rejects when that can't be found out. */
export const findPost = (post: PostKey): Promise<FeedPost | null> =>
  getPost(post).catch((reason) => {
    if (tellsOfNone(reason)) return null;
    throw reason;
  });

/**
 * Whether the service has the post no more. A deletion may have been carried out though its answer was lost, and the
 * next attempt is refused then.
 */
export const isGone = (post: FeedPost): Promise<boolean> =>
  findPost(post).then(
    (found) => !found,
    () => false,
  );

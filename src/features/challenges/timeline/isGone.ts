import type { FeedPost } from '../../../api/records';
import { HttpFailure } from '../../../platform/http';
import { getPost } from '../../../store/actions';

/**
 * Whether the service has the post no more. A deletion may have been carried out though its answer was lost, and the
 * next attempt is refused then.
 */
export const isGone = ({ timeline_id, id }: FeedPost): Promise<boolean> =>
  getPost({ timeline_id, id }).then(
    () => false,
    (reason) =>
      reason instanceof HttpFailure ? reason.response?.status === 404 : !(reason instanceof Error),
  );

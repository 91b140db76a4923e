import type { FeedPost } from '../../../api/records';
import { addPost, getChallengePosts } from '../../../store/actions';
import { root } from '../../../store/root';
import { PAGE_LENGTH } from '../timeline/usePages';
import { listedPosts } from '../timeline/useTimeline';
import { isRecentOwn } from './earlierAttempt';

interface Draft {
  timeline_id: string;
  description: string;
  image?: string;
}

/** Whether the last attempt has failed. The post may have arrived all the same, if only the answer was lost. */
let isUnsure = false;
/**
 * Whether a post comes from an earlier attempt to send this draft. Posts that were already listed don't, even with the
 * same text.
 */
const isEarlierAttempt =
  ({ description, image }: Draft) =>
  (post: FeedPost) =>
    isRecentOwn(post) &&
    !listedPosts.has(post.id) &&
    (post.description ?? '').trim() === description.trim() &&
    Boolean(post.image) === Boolean(image);

/** Sends a post, but not a second time if only the answer was lost. Resolves whether the service has it. */
export async function sharePost(draft: Draft, done: (post: FeedPost) => void): Promise<boolean> {
  const finish = (post: FeedPost) => {
    isUnsure = false;
    listedPosts.add(post.id);
    done(post);
  };
  if (isUnsure) {
    let arrived: FeedPost | undefined;
    const isKnown = await root.dispatch(
      getChallengePosts(draft.timeline_id, PAGE_LENGTH, '', (page) => {
        arrived = page.find(isEarlierAttempt(draft));
      }),
    );
    if (arrived) finish(arrived);
    if (arrived || !isKnown) return isKnown;
  }
  isUnsure = !(await addPost({ ...draft, title: 'tilte' }, finish));
  return !isUnsure;
}

import type { FeedPost } from '../../../api/records';
import { date } from '../../../platform/dates';
import { addPost } from '../../../store/actions';
import { isOwn } from '../timeline/administrator';
import { loadPosts } from '../timeline/useTimeline';

interface Draft {
  timeline_id: string;
  description: string;
  image?: string;
}

/** So long an earlier attempt may have been ago. */
const RECENT_MINUTES = 60;

/** Whether the last attempt has failed: it may have arrived all the same, and only its answer was lost. */
let isUnsure = false;
/** What surely has arrived: the same words again are another post. */
const shared = new Set<FeedPost['id']>();

const isEarlierAttempt =
  ({ description, image }: Draft) =>
  (post: FeedPost) =>
    isOwn(post.user) &&
    !shared.has(post.id) &&
    (post.description ?? '').trim() === description.trim() &&
    Boolean(post.image) === Boolean(image) &&
    Math.abs(date().diff(post.createdAt, 'minute')) < RECENT_MINUTES;

/** Stores a post, and only once, however often the line has dropped. */
export async function sharePost(draft: Draft, done: (post: FeedPost) => void): Promise<void> {
  const finish = (post: FeedPost) => {
    isUnsure = false;
    shared.add(post.id);
    done(post);
  };
  if (isUnsure) {
    let arrived: FeedPost | undefined;
    const isKnown = await loadPosts(draft.timeline_id)('', (page) => {
      arrived = page.find(isEarlierAttempt(draft));
    });
    if (arrived) finish(arrived);
    if (arrived || !isKnown) return;
  }
  isUnsure = !(await addPost({ ...draft, title: 'tilte' }, finish));
}

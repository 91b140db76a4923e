import type { FeedPost } from '../../../api/records';
import { addPost, getChallengePosts } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { PAGE_LENGTH } from '../timeline/usePages';
import { listedPosts } from '../timeline/useTimeline';
import { isRecentOwn } from './earlierAttempt';

export interface Draft {
  timeline_id: string;
  description: string;
  image?: string;
}

/** The last draft, if its request has failed. The service may have it all the same, if only the answer was lost. */
let unsure: Draft | undefined;

const isSame = (one: Draft, { timeline_id, description, image }: Draft): boolean =>
  one.timeline_id === timeline_id && one.description.trim() === description.trim() && one.image === image;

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
    unsure = undefined;
    listedPosts.set(post.id, post);
    done(post);
  };
  if (unsure) {
    const isRepeated = isSame(unsure, draft);
    let arrived: FeedPost | undefined;
    const isKnown = await root.dispatch(
      getChallengePosts(draft.timeline_id, PAGE_LENGTH, '', (page) => {
        if (isRepeated) arrived = page.find(isEarlierAttempt(draft));
        // The service doesn't tell which picture a post has: an earlier draft's must not pass for this one's later.
        else for (const post of page) if (!listedPosts.has(post.id)) listedPosts.set(post.id, post);
      }),
    );
    if (arrived) finish(arrived);
    if (arrived || !isKnown) return isKnown;
  }
  const isStored = await addPost({ ...draft, title: 'tilte' }, finish);
  if (!isStored) unsure = draft;
  return isStored;
}

/** A post that failed after its writer had left the page, with its writer's id. */
let returned: { draft: Draft; by: unknown } | undefined;

export function returnDraft(draft: Draft, by: unknown): void {
  returned = { draft, by };
}

/** The user's post that has come back from this timeline. It is given only once. */
export function takeReturned(timeline_id?: string): Draft | undefined {
  if (!returned || returned.by !== State.getUser().id || returned.draft.timeline_id !== timeline_id)
    return undefined;
  const { draft } = returned;
  returned = undefined;
  return draft;
}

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

/** Drafts whose request has failed. The service may have them all the same, if only the answer was lost. */
let unsure: Draft[] = [];

/** Whether the posts of two drafts can't be told apart: the service doesn't tell which picture a post has. */
const looksLike = (one: Draft, { timeline_id, description, image }: Draft): boolean =>
  one.timeline_id === timeline_id &&
  one.description.trim() === description.trim() &&
  Boolean(one.image) === Boolean(image);

const isSame = (one: Draft, other: Draft): boolean => looksLike(one, other) && one.image === other.image;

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
    unsure = unsure.filter((one) => !isSame(one, draft));
    listedPosts.set(post.id, post);
    done(post);
  };
  const isRepeated = unsure.some((one) => isSame(one, draft));
  if (unsure.some((one) => looksLike(one, draft))) {
    let arrived: FeedPost | undefined;
    const isKnown = await root.dispatch(
      getChallengePosts(draft.timeline_id, PAGE_LENGTH, '', (page) => {
        if (isRepeated) arrived = page.find(isEarlierAttempt(draft));
        // The post of a draft with another picture must not pass for this one's later.
        else for (const post of page) if (!listedPosts.has(post.id)) listedPosts.set(post.id, post);
      }),
    );
    if (arrived) finish(arrived);
    if (arrived || !isKnown) return isKnown;
  }
  const isStored = await addPost({ ...draft, title: 'tilte' }, finish);
  if (!isStored && !isRepeated) unsure.push(draft);
  return isStored;
}

/** Posts that failed after their writer had left the page, with the writer's id. */
const returned: { draft: Draft; by: unknown }[] = [];

export function returnDraft(draft: Draft, by: unknown): void {
  returned.push({ draft, by });
}

/** The user's first post that has come back from this timeline. Each is given only once. */
export function takeReturned(timeline_id?: string): Draft | undefined {
  const { id } = State.getUser();
  const index = returned.findIndex(({ draft, by }) => by === id && draft.timeline_id === timeline_id);
  return index < 0 ? undefined : returned.splice(index, 1)[0].draft;
}

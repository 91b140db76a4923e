import type { FeedPost } from '../../../api/records';
import { addPost, getChallengePosts } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { PAGE_LENGTH } from '../timeline/usePages';
import { listedPosts } from '../timeline/useTimeline';
import { type Attempt, createAttempts } from './attempts';

export interface Draft {
  timeline_id: string;
  description: string;
  image?: string;
}

const attempts = createAttempts(listedPosts);

/** Attempts that have failed, though the service may have stored the post. */
let unsure: { draft: Draft; attempt: Attempt<FeedPost> }[] = [];

/** Whether the posts of two drafts can't be told apart: the service doesn't tell which picture a post has. */
const looksLike = (one: Draft, { timeline_id, description, image }: Draft): boolean =>
  one.timeline_id === timeline_id &&
  one.description.trim() === description.trim() &&
  Boolean(one.image) === Boolean(image);

const isSame = (one: Draft, other: Draft): boolean => looksLike(one, other) && one.image === other.image;

const isPostOf =
  ({ timeline_id, description, image }: Draft) =>
  (post: FeedPost): boolean =>
    post.timeline_id === timeline_id &&
    (post.description ?? '').trim() === description.trim() &&
    Boolean(post.image) === Boolean(image);

const attemptFor = (draft: Draft) => unsure.find((one) => isSame(one.draft, draft))?.attempt;

function forget(attempt: Attempt<FeedPost>, stored: FeedPost): void {
  unsure = unsure.filter((one) => one.attempt !== attempt);
  attempts.end(attempt, stored);
}

/** Sends a post, but not a second time if only the answer was lost. Resolves whether the service has it. */
export async function sharePost(draft: Draft, done: (post: FeedPost) => void): Promise<boolean> {
  const earlier = attemptFor(draft);
  const isListed = [...listedPosts.values()].some((post) => post.timeline_id === draft.timeline_id);
  // Also if the earlier one had another picture: once both are stored, their posts can't be told apart.
  if (!isListed || unsure.some((one) => looksLike(one.draft, draft))) {
    const load = getChallengePosts(draft.timeline_id, PAGE_LENGTH, '', attempts.list);
    if (!(await root.dispatch(load))) return false;
  }
  const attempt = earlier ?? attempts.begin(isPostOf(draft));
  const finish = (post: FeedPost) => {
    forget(attempt, post);
    done(post);
  };
  const finishIfListed = () => {
    const stored = attempts.find(attempt);
    if (stored) finish(stored);
    return stored !== undefined;
  };
  if (finishIfListed() || (await addPost({ ...draft, title: 'tilte' }, finish)) || finishIfListed())
    return true;
  if (!earlier) unsure.push({ draft, attempt });
  return false;
}

/** Posts that failed after their writer had left the page, with the writer's id. */
const returned: { draft: Draft; by: unknown }[] = [];

export function returnDraft(draft: Draft, by: unknown): void {
  returned.push({ draft, by });
}

/**
 * The user's first post that has come back from this timeline, unless the timeline lists it by now. Each is given only
 * once.
 */
export function takeReturned(timeline_id?: string): Draft | undefined {
  const { id } = State.getUser();
  const index = returned.findIndex(({ draft, by }) => by === id && draft.timeline_id === timeline_id);
  if (index < 0) return undefined;
  const [{ draft }] = returned.splice(index, 1);
  const attempt = attemptFor(draft);
  const stored = attempt && attempts.find(attempt);
  if (!stored) return draft;
  forget(attempt, stored);
  return takeReturned(timeline_id);
}

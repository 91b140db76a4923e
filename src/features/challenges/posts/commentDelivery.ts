import type { FeedComment } from '../../../api/records';
import { date } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { addComment, deleteComment, getComments } from '../../../store/actions';
import { State } from '../../../store/state';
import { PAGE_LENGTH } from '../timeline/usePages';
import { type Attempt, createAttempts } from './attempts';

type Change = (comments: FeedComment[]) => FeedComment[];

/** A page that shows the comments of a post. */
interface CommentPage {
  change: (how: Change) => void;
  /** Gets the text of each comment that has failed. */
  takeBack: (text: string) => void;
}

interface Sending {
  comment: FeedComment;
  attempt?: Attempt<FeedComment>;
  stored?: FeedComment;
}

/**
 * Loads a page of comments: those that follow `last` in the service's list, or the newest ones. undefined after a
 * failure.
 */
async function commentsAfter(post: FeedComment['post_id'], last?: FeedComment) {
  let page: FeedComment[] | undefined;
  await getComments(post, PAGE_LENGTH, last ? `${post},${last.id}` : '', (got) => {
    page = got;
  });
  return page;
}

const without =
  (comment: FeedComment): Change =>
  (comments) =>
    comments.filter((one) => one !== comment);

/** Replaces a new comment by its stored version, unless a loaded page already contains that. */
const withStored =
  (comment: FeedComment, stored: FeedComment): Change =>
  (comments) => {
    if (comments.some(({ id }) => sameId(id, stored.id))) return without(comment)(comments);
    return comments.includes(comment)
      ? comments.map((one) => (one === comment ? stored : one))
      : [stored, ...comments];
  };

/**
 * Sends and deletes comments, and shows those on their way on all pages of the post. If the service did it but its
 * answer was lost, the comment isn't sent twice, and a deletion isn't refused for ever.
 */
function createDelivery() {
  const attempts = createAttempts<FeedComment>(new Map());
  /** By their text, attempts that have failed, though the service may have stored the comment. */
  const unsure = new Map<string, Attempt<FeedComment>>();
  let sending: Sending[] = [];
  let isListed = false;
  /** Texts that have failed while no page was open. */
  const returned: string[] = [];
  /** The newest last. */
  const pages: CommentPage[] = [];

  const change = (how: Change) => {
    for (const page of pages) page.change(how);
  };

  function finish(one: Sending, attempt: Attempt<FeedComment>, stored: FeedComment): void {
    if (sameId(one.stored?.id, stored.id)) return;
    one.stored = stored;
    sending = sending.filter((other) => other !== one);
    attempts.end(attempt, stored);
    change(withStored(one.comment, stored));
  }

  /** Takes note of comments that the service has listed: some may be on their way here. */
  function list(page: FeedComment[]): void {
    isListed = true;
    attempts.list(page);
    for (const one of sending) {
      const stored = one.attempt && attempts.find(one.attempt);
      if (one.attempt && stored) finish(one, one.attempt, stored);
    }
  }

  async function listNewest(post: FeedComment['post_id']): Promise<boolean> {
    const newest = await commentsAfter(post);
    if (newest) list(newest);
    return newest !== undefined;
  }

  return {
    list,
    /** Returns how to close the page. */
    open(page: CommentPage) {
      pages.push(page);
      page.change((comments) => [...sending.map(({ comment }) => comment).reverse(), ...comments]);
      for (const text of returned.splice(0)) page.takeBack(text);
      return () => {
        pages.splice(pages.indexOf(page), 1);
      };
    },
    /** Resolves whether the service has the comment. */
    async send(comment: FeedComment): Promise<boolean> {
      const { content = '', timeline_id, post_id } = comment;
      const one: Sending = { comment, attempt: unsure.get(content) };
      // The same words once more are another comment.
      unsure.delete(content);
      sending.push(one);
      change((comments) => [comment, ...comments]);
      const isReady = (isListed && !one.attempt) || (await listNewest(post_id));
      one.attempt ??= attempts.begin(({ content: other }) => other === content);
      const { attempt } = one;
      if (isReady && !one.stored)
        await addComment({ content, timeline_id, post_id }, (stored) => {
          const { id, createdAt = date().toISOString() } = stored ?? {};
          finish(one, attempt, { ...comment, id, createdAt });
        });
      if (one.stored) return true;
      unsure.set(content, attempt);
      sending = sending.filter((other) => other !== one);
      change(without(comment));
      const page = pages.at(-1);
      if (page) page.takeBack(content);
      else returned.push(content);
      return false;
    },
    /** `known` are the comments that the page shows. Resolves whether the service no longer has this one. */
    async remove(comment: FeedComment, known: FeedComment[]): Promise<boolean> {
      const { id, post_id, timeline_id } = comment;
      const isSame = (one: FeedComment) => sameId(one.id, id);
      if (!(await deleteComment({ post_id, id, timeline_id }))) {
        // Not by their places: comments that were sent together may have arrived in another order.
        const newer = known.filter(
          ({ id, createdAt }) => id !== undefined && date(createdAt).isAfter(comment.createdAt),
        );
        const stored = await commentsAfter(post_id, newer.at(-1));
        if (!stored || stored.some(isSame)) return false;
      }
      attempts.drop(comment);
      change((comments) => comments.filter((one) => !isSame(one)));
      return true;
    },
  };
}

const deliveries = new Map<string, ReturnType<typeof createDelivery>>();

/** The user's delivery for a post. It outlives the page, which may be closed before a comment has arrived. */
export function deliveryFor(post: FeedComment['post_id']) {
  const key = `${State.getUser().id} ${post}`;
  const delivery = deliveries.get(key) ?? createDelivery();
  deliveries.set(key, delivery);
  return delivery;
}

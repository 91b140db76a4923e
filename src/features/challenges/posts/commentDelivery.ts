import type { FeedComment } from '../../../api/records';
import { date } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { addComment, deleteComment, getComments } from '../../../store/actions';
import { State } from '../../../store/state';
import { PAGE_LENGTH } from '../timeline/usePages';
import { isRecentOwn } from './earlierAttempt';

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

/**
 * Sends and deletes comments. If the service did it but its answer was lost, the next attempt finds that out: the
 * comment isn't sent twice, and a deletion isn't refused for ever.
 */
function createDelivery() {
  /**
   * Texts of comments whose request has failed, though the service may have them, with the comments that were there
   * before. A map, because others may be sent in between.
   */
  const unsure = new Map<string | undefined, FeedComment[]>();
  /** Comments that have gone through. The same words again are another comment. */
  const delivered: FeedComment[] = [];
  const returned: string[] = [];
  /** Of all open pages of the post, the newest last. */
  const receivers: ((text: string) => void)[] = [];
  return {
    /**
     * `next` gets the text of each comment that has failed, also of those that failed while the post was closed. Returns
     * how to end that.
     */
    receive(next: (text: string) => void) {
      receivers.push(next);
      for (const text of returned.splice(0)) next(text);
      return () => {
        receivers.splice(receivers.indexOf(next), 1);
      };
    },
    /**
     * `known` are the comments that were there before. Resolves with the stored comment, or undefined after a failure.
     */
    async send(comment: FeedComment, known: FeedComment[]): Promise<FeedComment | undefined> {
      const { content = '', timeline_id, post_id } = comment;
      const before = unsure.get(content);
      let stored: FeedComment | undefined;
      const keep = (answer?: FeedComment) => {
        const { id, createdAt = date().toISOString() } = answer ?? {};
        stored = { ...comment, id, createdAt };
      };
      const fail = () => {
        const receiver = receivers.at(-1);
        if (receiver) receiver(content);
        else returned.push(content);
        return undefined;
      };
      if (before) {
        const newest = await commentsAfter(post_id);
        if (!newest) return fail();
        const isNew = ({ id }: FeedComment) => ![...before, ...delivered].some((one) => sameId(one.id, id));
        const arrived = newest.find((one) => one.content === content && isRecentOwn(one) && isNew(one));
        if (arrived) keep(arrived);
      }
      if (!stored) await addComment({ content, timeline_id, post_id }, keep);
      if (!stored) {
        if (!before) unsure.set(content, known);
        return fail();
      }
      unsure.delete(content);
      delivered.push(stored);
      return stored;
    },
    async remove(comment: FeedComment, known: FeedComment[]): Promise<boolean> {
      const { id, post_id, timeline_id } = comment;
      if (await deleteComment({ post_id, id, timeline_id })) return true;
      const before = known.slice(0, known.indexOf(comment)).filter((one) => one.id !== undefined);
      const stored = await commentsAfter(post_id, before.at(-1));
      return stored !== undefined && !stored.some((one) => sameId(one.id, id));
    },
  };
}

const deliveries = new Map<string, ReturnType<typeof createDelivery>>();

/** The user's delivery for a post. It outlives the page, which may be closed before a comment has failed. */
export function deliveryFor(post: FeedComment['post_id']) {
  const key = `${State.getUser().id} ${post}`;
  const delivery = deliveries.get(key) ?? createDelivery();
  deliveries.set(key, delivery);
  return delivery;
}

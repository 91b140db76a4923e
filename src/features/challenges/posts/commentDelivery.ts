import type { FeedComment } from '../../../api/records';
import { date } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { addComment, deleteComment, getComments } from '../../../store/actions';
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
export function createDelivery() {
  /**
   * Texts of comments whose request has failed, though the service may have them. A set, because others may be sent in
   * between.
   */
  const unsure = new Set<string | undefined>();
  return {
    /**
     * `known` are the comments that were there before. Resolves with the stored comment, or undefined after a failure.
     */
    async send(comment: FeedComment, known: FeedComment[]): Promise<FeedComment | undefined> {
      const { content, timeline_id, post_id } = comment;
      let stored: FeedComment | undefined;
      const keep = (answer?: FeedComment) => {
        const { id, createdAt = date().toISOString() } = answer ?? {};
        stored = { ...comment, id, createdAt };
      };
      if (unsure.has(content)) {
        const newest = await commentsAfter(post_id);
        if (!newest) return undefined;
        const isNew = ({ id }: FeedComment) => !known.some((one) => sameId(one.id, id));
        const arrived = newest.find((one) => one.content === content && isRecentOwn(one) && isNew(one));
        if (arrived) keep(arrived);
      }
      if (!stored) await addComment({ content, timeline_id, post_id }, keep);
      if (stored) unsure.delete(content);
      else unsure.add(content);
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

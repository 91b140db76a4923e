import type { FeedComment } from '../../../api/records';
import { date } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { addComment, deleteComment, getComments } from '../../../store/actions';
import { PAGE_LENGTH } from '../timeline/usePages';
import { isRecentOwn } from './earlierAttempt';

/** What the service has after one of its comments, or from the newest on; undefined when it can't be had. */
async function commentsAfter(post: FeedComment['post_id'], last?: FeedComment) {
  let page: FeedComment[] | undefined;
  await getComments(post, PAGE_LENGTH, last ? `${post},${last.id}` : '', (got) => {
    page = got;
  });
  return page;
}

/**
 * Sends comments and deletes them. The line may drop after the service has done it: then another attempt finds that out
 * in place of doing it twice, or of being refused for ever.
 */
export function createDelivery() {
  /** The words of those that have failed. Meanwhile others may have gone through. */
  const unsure = new Set<string | undefined>();
  return {
    /** `known` are the comments before it. Resolves with it as the service has it. */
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

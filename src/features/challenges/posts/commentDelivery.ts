import type { FeedComment } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { addComment, deleteComment, getComments } from '../../../store/actions';
import { isOwn } from '../timeline/administrator';
import { PAGE_LENGTH } from '../timeline/usePages';

/** What the service has after one of its comments, or from the newest on; undefined when it can't be had. */
async function commentsAfter(post: FeedComment['post_id'], last?: FeedComment) {
  let page: FeedComment[] | undefined;
  await getComments(post, PAGE_LENGTH, last ? `${post},${last.id}` : '', (got) => {
    page = got;
  });
  return page;
}

/** How often the user has said it. Comments that were written just now have no author yet. */
const countOwn = (comments: FeedComment[], content?: string) =>
  comments.filter((one) => one.content === content && (one.id === undefined || isOwn(one.user))).length;

/**
 * Sends comments and deletes them. The line may drop after the service has done it: then another attempt finds that out
 * in place of doing it twice, or of being refused for ever.
 */
export function createDelivery() {
  let isUnsure = false;
  return {
    /** `known` are the comments before it. */
    async send(comment: FeedComment, known: FeedComment[]): Promise<boolean> {
      const { content, timeline_id, post_id } = comment;
      if (isUnsure) {
        const stored = await commentsAfter(post_id);
        if (!stored) return false;
        isUnsure = countOwn(stored, content) <= countOwn(known, content);
        if (!isUnsure) return true;
      }
      isUnsure = !(await addComment({ content, timeline_id, post_id }));
      return !isUnsure;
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

import { useEffect, useRef, useState } from 'react';
import { type FlatList, Keyboard, type LayoutChangeEvent } from 'react-native';
import type { FeedComment, FeedPost } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { getComments } from '../../../store/actions';
import { State } from '../../../store/state';
import { tellIfFailed } from '../../../store/tellFailure';
import { countComments } from '../timeline/figures';
import { PAGE_LENGTH, usePages } from '../timeline/usePages';
import { createDelivery } from './commentDelivery';

/** So long the list follows a comment that was just written. */
const FOLLOWING_MS = 700;

/** The list that shows the comments goes to the newest one after it was sent. */
function useFollowing() {
  const list = useRef<FlatList<FeedComment>>(null);
  const headerHeight = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    list,
    follow: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        timer.current = undefined;
        Keyboard.dismiss();
      }, FOLLOWING_MS);
    },
    /** Of what stands above the comments. */
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      headerHeight.current = nativeEvent.layout.height;
    },
    onContentSizeChange: () => {
      if (timer.current) list.current?.scrollToOffset({ offset: headerHeight.current });
    },
  };
}

/** The comment as the service has it takes its place, unless a page has brought it meanwhile. */
const withStored = (comment: FeedComment, stored: FeedComment) => (comments: FeedComment[]) =>
  comments.some(({ id }) => sameId(id, stored.id))
    ? comments.filter((one) => one !== comment)
    : comments.map((one) => (one === comment ? stored : one));

/** The comments of a post, the one that is being written, and what can become of them. */
export function useComments(post: FeedPost) {
  const { id: post_id, timeline_id } = post;
  const { entries, setEntries, ...pages } = usePages<FeedComment>(
    (cursor, done) => getComments(post_id, PAGE_LENGTH, cursor, done),
    () => post_id,
  );
  const [text, setText] = useState('');
  const [delivery] = useState(createDelivery);
  const { follow, ...following } = useFollowing();

  async function send(): Promise<boolean> {
    const content = text;
    const { name, profile_pic } = State.getUserInfo();
    const user = { id: State.getUser().id ?? 0, name, profile_pic };
    const comment: FeedComment = { content, timeline_id, post_id, user };
    countComments(post, 1);
    setText('');
    setEntries((comments) => [comment, ...comments]);
    follow();
    const stored = await delivery.send(comment, entries);
    if (stored) {
      setEntries(withStored(comment, stored));
      return true;
    }
    setEntries((comments) => comments.filter((one) => one !== comment));
    countComments(post, -1);
    // Before what the user has begun since.
    setText((now) => [content, now].filter(Boolean).join('\n'));
    return false;
  }

  async function remove(comment: FeedComment): Promise<boolean> {
    if (!(await delivery.remove(comment, entries))) return false;
    setEntries((comments) => comments.filter(({ id }) => !sameId(id, comment.id)));
    countComments(post, -1);
    return true;
  }

  return {
    ...pages,
    comments: entries,
    following,
    text,
    setText,
    send: () => tellIfFailed(send()),
    remove: (comment: FeedComment) => tellIfFailed(remove(comment)),
  };
}

import { useEffect, useRef, useState } from 'react';
import { type FlatList, Keyboard, type LayoutChangeEvent } from 'react-native';
import type { FeedComment, FeedPost } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { getComments } from '../../../store/actions';
import { State } from '../../../store/state';
import { tellIfFailed } from '../../../store/tellFailure';
import { countComments } from '../timeline/figures';
import { PAGE_LENGTH, usePages } from '../timeline/usePages';
import { deliveryFor } from './commentDelivery';

/** For this long the list scrolls to a comment that was just sent. */
const FOLLOWING_MS = 700;

/** Scrolls the list to the newest comment after it was sent. */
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
    /** The height of the post above the comments: this is where they begin. */
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      headerHeight.current = nativeEvent.layout.height;
    },
    onContentSizeChange: () => {
      if (timer.current) list.current?.scrollToOffset({ offset: headerHeight.current });
    },
  };
}

/** Replaces a new comment by its stored version, or removes it if a loaded page already contains that. */
const withStored = (comment: FeedComment, stored: FeedComment) => (comments: FeedComment[]) =>
  comments.some(({ id }) => sameId(id, stored.id))
    ? comments.filter((one) => one !== comment)
    : comments.map((one) => (one === comment ? stored : one));

export function useComments(post: FeedPost) {
  const { id: post_id, timeline_id } = post;
  const { entries, setEntries, ...pages } = usePages<FeedComment>(
    (cursor, done) => getComments(post_id, PAGE_LENGTH, cursor, done),
    () => post_id,
  );
  const [text, setText] = useState('');
  const [delivery] = useState(() => deliveryFor(post_id));
  const { follow, ...following } = useFollowing();

  // A text that comes back stands in front of what the user has typed since.
  useEffect(
    () => delivery.receive((content) => setText((now) => [content, now].filter(Boolean).join('\n'))),
    [delivery],
  );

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

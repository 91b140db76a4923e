/*
 * Gives a screen the comments of one post, with the text being typed and the ways to send and
 * remove a comment. Pages from usePages go into the list and then to the delivery, which changes
 * that same list through setEntries. Sending clears the text, starts a short time of following the
 * list, and waits for the delivery. The post's comment count is kept in step here.
 */
import { useEffect, useRef, useState } from 'react';
import { type FlatList, Keyboard, type LayoutChangeEvent } from 'react-native';
import type { FeedComment, FeedPost } from '../../../api/records';
import { getComments } from '../../../store/actions';
import { State } from '../../../store/state';
import { tellIfFailed } from '../../../store/tellFailure';
import { countComments } from '../timeline/figures';
import { PAGE_LENGTH, usePages } from '../timeline/usePages';
import { deliveryFor } from './commentDelivery';

/** For this long the list scrolls to a comment that was just sent. */
const FOLLOWING_MS = 700;

/** After a comment was sent, scrolls the list to it and closes the keyboard. */
function useFollowing() {
  const list = useRef<FlatList<FeedComment>>(null);
  const headerHeight = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Set by typing and reset by follow(), so someone who starts the next comment within the 700 ms
  // keeps the keyboard.
  const isWriting = useRef(false);
  // Without this the timer could close the keyboard of the next screen after this one has gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    list,
    follow: () => {
      clearTimeout(timer.current);
      isWriting.current = false;
      timer.current = setTimeout(() => {
        // A set timer also means "still following", so it has to be emptied for
        // onContentSizeChange to stop scrolling.
        timer.current = undefined;
        if (!isWriting.current) Keyboard.dismiss();
      }, FOLLOWING_MS);
    },
    /** Called when the user writes the next comment. */
    keepKeyboard: () => {
      isWriting.current = true;
    },
    /** The height of the post above the comments: this is where they begin. */
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      headerHeight.current = nativeEvent.layout.height;
    },
    onContentSizeChange: () => {
      // Outside the following time a growing list, such as one with another page, stays where the
      // user has scrolled it.
      if (timer.current) list.current?.scrollToOffset({ offset: headerHeight.current });
    },
  };
}

export function useComments(post: FeedPost) {
  const { id: post_id, timeline_id } = post;
  const [delivery] = useState(() => deliveryFor(post_id));
  const { entries, setEntries, ...pages } = usePages<FeedComment>(
    (cursor, done) =>
      getComments(post_id, PAGE_LENGTH, cursor, (page) => {
        done(page);
        delivery.list(page);
      }),
    () => post_id,
  );
  const [text, setText] = useState('');
  const { follow, keepKeyboard, ...following } = useFollowing();

  // Returned text goes on a line of its own: "Hi" before a typed "there" gives "Hi\nthere", and
  // with nothing typed just "Hi".
  useEffect(
    () =>
      delivery.open({
        change: setEntries,
        // In front of what the user has typed since.
        takeBack: (content) => setText((now) => [content, now].filter(Boolean).join('\n')),
      }),
    [delivery, setEntries],
  );

  async function send(): Promise<boolean> {
    const content = text;
    const { name, profile_pic } = State.getUserInfo();
    const user = { id: State.getUser().id ?? 0, name, profile_pic };
    const comment: FeedComment = { content, timeline_id, post_id, user };
    // Counted before the answer, so the figure rises at once; an unstored comment is taken off
    // again below.
    countComments(post, 1);
    setText('');
    follow();
    const isStored = await delivery.send(comment);
    if (!isStored) countComments(post, -1);
    return isStored;
  }

  async function remove(comment: FeedComment): Promise<boolean> {
    // Unlike sending, removing changes the count after it has succeeded.
    if (!(await delivery.remove(comment, entries))) return false;
    countComments(post, -1);
    return true;
  }

  return {
    ...pages,
    comments: entries,
    following,
    text,
    write: (next: string) => {
      setText(next);
      keepKeyboard();
    },
    send: () => tellIfFailed(send()),
    remove: (comment: FeedComment) => tellIfFailed(remove(comment)),
  };
}

/*
 * Shows a post as the header of the list of its comments, with the input bar below and the sheets
 * for deleting or reporting on top. `useComments` holds the comments, the text being written and
 * the requests, while this component only keeps which sheet is open. Undefined in `asked` or
 * `chosen` means that the sheet in question is closed. Deleting or reporting the post leaves the
 * page, but deleting a comment stays and confirms it.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import type { FeedComment, FeedPost } from '../../../api/records';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { AppColors, SuccessPopup, TrivonaFlatList, TrivonaView } from '../../../ui';
import { NotLoaded } from '../../../widgets/placeholders';
import { goBack } from '../../../widgets/screen';
import { FeedComponent } from '../timeline/FeedComponent';
import { ListFoot } from '../timeline/ListFoot';
import { type PostInQuestion, PostSheet } from '../timeline/PostSheet';
import { dropListed } from '../timeline/useTimeline';
import { CommentInput } from './CommentInput';
import { CommentSheet } from './CommentSheet';
import { RenderComments } from './RenderComments';
import { useComments } from './useComments';

const styles = StyleSheet.create({
  list: { flex: 1 },
  post: { marginBottom: 8, borderBottomWidth: 1, borderBottomColor: AppColors.gray50 },
});

interface PostWithCommentsProps extends Pick<ScreenProps<'FeedDetails'>, 'navigation'> {
  post: FeedPost;
}

export function PostWithComments({ post, navigation }: PostWithCommentsProps) {
  const { comments, watch, following, text, write, send, remove, ...pages } = useComments(post);
  // Lets the comment button of the post put the cursor into the input bar, which is a sibling
  // outside the list.
  const input = useRef<TextInput>(null);
  const [asked, ask] = useState<PostInQuestion>();
  const [chosen, choose] = useState<FeedComment>();
  const [isDeleted, setDeleted] = useState(false);

  // The user may have left the page during the request.
  const leave = () => navigation.isFocused() && goBack(navigation);
  // The post is dropped from the listed ones first and in any case, because `leave` does nothing
  // when the page is no longer in focus.
  const drop = (deleted: FeedPost) => {
    dropListed(deleted);
    leave();
  };
  // Kept stable because the rows are memoized. Each typed letter renders this component again, and
  // a new function each time would render all visible comments with it. `choose` is a state setter
  // and stable already.
  const openAuthor = useCallback(
    (userId: number) => navigation.navigate('AnotherProfileScreen', { userId }),
    [navigation],
  );
  const removeComment = async (comment: FeedComment) => {
    // A falsy result means that the comment was not removed. Then `chosen` stays as it is and no
    // success message appears.
    if (!(await remove(comment))) return;
    choose(undefined);
    setDeleted(true);
  };

  // An example for the keys: with three comments, a new one at index 0 gets `new 3`. When another
  // is put before it, there are four and it moves to index 1, so 4 - 1 still gives `new 3`.
  // `onContentSizeChange` goes through `watch`, because a separate prop after the spread would
  // replace one that `watch` returns.
  return (
    <>
      <TrivonaFlatList
        {...watch({ onContentSizeChange: following.onContentSizeChange })}
        ref={following.list}
        data={comments}
        // New comments come first and have no id until they are stored. Counted from the end, their keys don't change
        // when more are added.
        keyExtractor={({ id }, index) => String(id ?? `new ${comments.length - index}`)}
        initialNumToRender={10}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <RenderComments comment={item} openAuthor={openAuthor} showOptions={choose} />
        )}
        ListHeaderComponent={
          <TrivonaView style={styles.post} onLayout={following.onHeaderLayout}>
            <FeedComponent
              singleFeed={post}
              isPinnedPost={post.pin}
              onComment={() => input.current?.focus()}
              onPostOptionsPressed={() => ask({ post, step: 'options' })}
            />
          </TrivonaView>
        }
        ListEmptyComponent={pages.hasFailed ? <NotLoaded onRetry={pages.loadMore} /> : null}
        ListFooterComponent={<ListFoot {...pages} />}
        style={styles.list}
      />
      <CommentInput ref={input} text={text} onChange={write} onSend={() => void send()} />
      <PostSheet asked={asked} ask={ask} onDeleted={drop} onReported={leave} />
      <CommentSheet comment={chosen} close={() => choose(undefined)} remove={removeComment} />
      {isDeleted && (
        <SuccessPopup
          messageText={translate('delete.comment.success.text')}
          onSuccessFinish={() => setDeleted(false)}
        />
      )}
    </>
  );
}

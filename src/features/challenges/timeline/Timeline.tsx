/*
 * Draws a list of posts together with the buttons for adding one, the options sheet and the
 * banner. `useTimeline` supplies the posts and the actions, `usePosition` follows the scrolling,
 * and `watch` receives the handlers of the latter before they reach the list. A press in a row
 * goes to the hook through `rowActions`, and the hook's `menu` comes back to the rows as
 * `hasMenu`.
 */
import { memo, type ReactElement, type ReactNode, useCallback } from 'react';
import { type Animated, StyleSheet } from 'react-native';
import type { FeedPost } from '../../../api/records';
import { AppColors, Responsive, SuccessPopup, TrivonaFlatList, TrivonaView } from '../../../ui';
import { AddPostButton } from './AddPostButton';
import { EmptyTimeline } from './EmptyTimeline';
import { FeedComponent } from './FeedComponent';
import { ListFoot } from './ListFoot';
import { PostSheet } from './PostSheet';
import { usePosition } from './usePosition';
import { type RowActions, type TimelineProps, useTimeline } from './useTimeline';

const styles = StyleSheet.create({
  root: { flex: 1 },
  row: { borderBottomWidth: Responsive.rh(8), borderBottomColor: AppColors.gray_5 },
});

interface RowProps {
  post: FeedPost;
  /** Id and position of the post. Tells which row has its menu open. */
  rowKey: string;
  hasMenu: boolean;
  challengeId?: string;
  actions: RowActions;
}

/**
 * Thanks to `memo`, moving the menu from one row to another redraws just these two, provided that
 * `actions` stays the same object. The post is bound here and not in `renderItem`, where new
 * functions would change the props of each row.
 */
const Row = memo(({ post, rowKey, hasMenu, challengeId, actions }: RowProps) => (
  <TrivonaView style={styles.row}>
    <FeedComponent
      singleFeed={post}
      challengeId={challengeId}
      isPinnedPost={post.pin}
      showAdminMenu={hasMenu}
      onComment={() => actions.comment(post)}
      onCommentsPress={() => actions.comment(post)}
      onImagePress={() => actions.open(post)}
      onPostOptionsPressed={() => actions.showOptions(post, rowKey)}
      onPinPostOptionsPressed={() => actions.pin(post)}
      onDeletePostPressed={() => actions.remove(post)}
    />
  </TrivonaView>
));

/**
 * The id, not the position, identifies a row, so a row keeps its state, such as a playing video,
 * when a post is added above it.
 */
const keyOf = ({ id }: FeedPost) => String(id);

export interface TimelineViewProps extends TimelineProps {
  /** Stands above the posts and scrolls with them. */
  header?: ReactElement;
  /** Set to the scroll position of the list. */
  scroll?: Animated.Value;
  /** Drawn over the posts, but under the banners. */
  children?: ReactNode;
}

export function Timeline({ header, scroll, children, ...props }: TimelineViewProps) {
  // `pages` holds whatever isn't named here and goes whole to `EmptyTimeline` and `ListFoot`.
  // Naming one of their props here, such as `loadMore`, would take it away from both.
  const { posts, menu, rowActions, sheet, banner, endBanner, watch, addPost, ...pages } = useTimeline(props);
  // Without `success`, the new post is withheld and the hook gets undefined.
  const position = usePosition(props.success ? props.newFeed : undefined, scroll);
  const challengeId = props.challengeDetails?.id;
  // Without a timeline id, neither of the two add buttons is shown.
  const canPost = Boolean(props.challengeDetails?.timeline_id);
  // A change of `menu` makes a new function, which is what tells the list to go through its rows
  // again.
  const renderItem = useCallback(
    ({ item, index }: { item: FeedPost; index: number }) => {
      // Post 17 in the fourth row gets `17 3`. If a post were listed twice, only one of its rows
      // could have the menu open. A post that moves gets another key and no longer matches `menu`.
      const key = `${item.id} ${index}`;
      return (
        <Row post={item} rowKey={key} hasMenu={menu === key} challengeId={challengeId} actions={rowActions} />
      );
    },
    [menu, challengeId, rowActions],
  );
  // The floating button gives way while a menu is open. The banner's `key` makes React mount a new
  // popup for the next banner instead of changing the text of the current one.
  return (
    <TrivonaView style={styles.root}>
      {canPost && position.arePostsInSight && !menu && <AddPostButton side="end" onPress={addPost} />}
      <TrivonaFlatList
        {...watch({ onScroll: position.follow, onLayout: position.measureWindow })}
        ref={position.list}
        data={posts}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        windowSize={7}
        scrollEventThrottle={16}
        ListHeaderComponent={
          <TrivonaView onLayout={position.measureHeader}>
            {header}
            {canPost && <AddPostButton onPress={addPost} />}
          </TrivonaView>
        }
        ListEmptyComponent={<EmptyTimeline {...pages} />}
        ListFooterComponent={<ListFoot {...pages} />}
      />
      {children}
      <PostSheet {...sheet} />
      {banner && (
        <SuccessPopup key={banner.key} messageText={banner.text} onSuccessFinish={() => endBanner(banner)} />
      )}
    </TrivonaView>
  );
}

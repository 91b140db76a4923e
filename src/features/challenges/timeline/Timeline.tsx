import { memo, type ReactElement, type ReactNode, useCallback, useEffect, useRef } from 'react';
import {
  type Animated,
  type FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import type { FeedPost } from '../../../api/records';
import { AppColors, Responsive, SuccessPopup, TrivonaFlatList, TrivonaView } from '../../../ui';
import { AddPostButton } from './AddPostButton';
import { FeedComponent } from './FeedComponent';
import { ListFoot } from './ListFoot';
import { PostSheet } from './PostSheet';
import { type RowActions, type TimelineProps, useTimeline } from './useTimeline';

const styles = StyleSheet.create({
  root: { flex: 1 },
  row: { borderBottomWidth: Responsive.rh(8), borderBottomColor: AppColors.gray_5 },
});

interface RowProps {
  post: FeedPost;
  /** Names the row by its post and its place. */
  rowKey: string;
  hasMenu: boolean;
  challengeId?: string;
  actions: RowActions;
}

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

const keyOf = ({ id }: FeedPost) => String(id);

export interface TimelineViewProps extends TimelineProps {
  /** Stands above the posts and scrolls with them. */
  header?: ReactElement;
  /** Follows the list's offset. */
  scroll?: Animated.Value;
  /** Lies over the posts, and under the banners. */
  children?: ReactNode;
}

/** What lies over the top of the list. */
const COVERED = Responsive.rh(100);

/** Brings a post that was just shared into sight: its writer may have left from far below. */
function useFirstPost(newest?: FeedPost) {
  const list = useRef<FlatList<FeedPost>>(null);
  const headerHeight = useRef(0);
  useEffect(() => {
    const offset = Math.max(headerHeight.current - COVERED, 0);
    if (newest) list.current?.scrollToOffset({ offset, animated: false });
  }, [newest]);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // A browser takes a page that is covered for one without any height.
    headerHeight.current = nativeEvent.layout.height || headerHeight.current;
  };
  return { list, measure };
}

/** The posts of a challenge's members, with all that can be done with them. */
export function Timeline({ header, scroll, children, ...props }: TimelineViewProps) {
  const { posts, menu, rowActions, sheet, banner, endBanner, isLoading, scrolling, addPost } =
    useTimeline(props);
  const { list, measure } = useFirstPost(props.success ? props.newFeed : undefined);
  const challengeId = props.challengeDetails?.id;
  const renderItem = useCallback(
    ({ item, index }: { item: FeedPost; index: number }) => {
      const key = `${item.id} ${index}`;
      return (
        <Row post={item} rowKey={key} hasMenu={menu === key} challengeId={challengeId} actions={rowActions} />
      );
    },
    [menu, challengeId, rowActions],
  );
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    scroll?.setValue(nativeEvent.contentOffset.y);
  return (
    <TrivonaView style={styles.root}>
      <TrivonaFlatList
        {...scrolling}
        ref={list}
        data={posts}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        windowSize={7}
        scrollEventThrottle={16}
        onScroll={follow}
        ListHeaderComponent={<TrivonaView onLayout={measure}>{header}</TrivonaView>}
        ListFooterComponent={<ListFoot isLoading={isLoading} />}
      />
      {props.challengeDetails?.timeline_id && <AddPostButton side="end" onPress={addPost} />}
      {children}
      <PostSheet {...sheet} />
      {banner && (
        <SuccessPopup key={banner.key} messageText={banner.text} onSuccessFinish={() => endBanner(banner)} />
      )}
    </TrivonaView>
  );
}

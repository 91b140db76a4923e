/*
 * Lists the posts of one timeline, page by page, with pull to refresh and buttons for adding a
 * post. `usePages` holds the entries and the loading state, which also feed the empty view and the
 * foot of the list. A post written on the adding page comes back as the route parameter `newFeed`
 * and is merged into the entries by an effect. Without a timeline id the page offers no way to add
 * posts, and an empty list shows that the page is missing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FeedPost } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { AppColors, Responsive, TrivonaFlatList, TrivonaRefreshControl, TrivonaView } from '../../../ui';
import { MissingPage } from '../../../widgets/pages/MissingPage';
import { Screen } from '../../../widgets/screen';
import { AddPostButton } from '../timeline/AddPostButton';
import { EmptyTimeline } from '../timeline/EmptyTimeline';
import { FeedComponent } from '../timeline/FeedComponent';
import { ListFoot } from '../timeline/ListFoot';
import { usePages } from '../timeline/usePages';
import { loadPosts, withFirst } from '../timeline/useTimeline';

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  row: { borderBottomWidth: Responsive.rh(8), borderBottomColor: AppColors.gray_5 },
});

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const keyOf = ({ id }: FeedPost) => String(id);

/** A timeline on a page of its own. */
export function FeedsScreen(props: ScreenProps<'FeedsScreen'>) {
  const { navigation } = props;
  const timeline_id = getParam(props, 'timeline_id');
  const newFeed = getParam(props, 'newFeed');
  const { entries, setEntries, reload, watch, ...pages } = usePages(
    loadPosts(timeline_id),
    () => timeline_id,
  );
  // Kept apart from `pages.isLoading`, which can also be true when no one has pulled. The foot
  // hides its own loading sign during a refresh, so that two don't show at once.
  const [isRefreshing, setRefreshing] = useState(false);

  // Depends on the post object, so an ordinary render doesn't put it in again, while the next new
  // post does run the effect.
  useEffect(() => {
    if (newFeed) setEntries(withFirst(newFeed));
  }, [newFeed, setEntries]);

  const refresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };

  // `AddFeedScreen` recognises the page that opened it by the route name `FeedsScreen`. If that
  // name changes, it has to change there too, or new posts no longer arrive here.
  const addPost = () => navigation.navigate('AddFeedScreen', { timeline_id });

  // Comments open on a page that receives the whole post, so that page can show it without a
  // request of its own.
  return (
    <Screen
      fluidHeader
      disablePadding
      disableLoading
      useScrollView={false}
      navigation={navigation}
      title={translate('feed.community')}
      style={styles.page}
    >
      {timeline_id && <AddPostButton side="start" onPress={addPost} />}
      <TrivonaFlatList
        {...watch()}
        data={entries}
        keyExtractor={keyOf}
        initialNumToRender={5}
        windowSize={7}
        refreshControl={
          <TrivonaRefreshControl
            refreshing={isRefreshing}
            tintColor={AppColors.pumpkinOrange}
            colors={[AppColors.pumpkinOrange]}
            onRefresh={() => void refresh()}
          />
        }
        renderItem={({ item }) => (
          <TrivonaView style={styles.row}>
            <FeedComponent
              singleFeed={item}
              onComment={() => navigation.navigate('FeedDetails', { singleFeed: item })}
            />
          </TrivonaView>
        )}
        ListHeaderComponent={timeline_id ? <AddPostButton onPress={addPost} /> : undefined}
        ListEmptyComponent={
          timeline_id ? <EmptyTimeline {...pages} /> : <MissingPage navigation={navigation} />
        }
        ListFooterComponent={<ListFoot {...pages} isLoading={pages.isLoading && !isRefreshing} />}
      />
    </Screen>
  );
}

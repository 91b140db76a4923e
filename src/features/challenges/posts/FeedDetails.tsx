import { StyleSheet } from 'react-native';
import type { FeedPost } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { getPost } from '../../../store/actions';
import { AppColors, TrivonaKeyboardAvoidingView, TrivonaLoading } from '../../../ui';
import { PageNotice } from '../../../widgets/pages/PageNotice';
import { Screen } from '../../../widgets/screen';
import { useNewest } from '../../../widgets/useNewest';
import { PostWithComments } from './PostWithComments';

/** How notices and pushes name a post. */
interface Details {
  timeline_id?: string;
  postid?: number;
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  page: { backgroundColor: AppColors.fullwhite },
});

/** The post that the opener has handed over, or else the one that a notice names; null when there is none. */
function usePost(props: ScreenProps<'FeedDetails'>): FeedPost | null | undefined {
  const given = getParam(props, 'singleFeed');
  const { timeline_id, postid } = (getParam(props, 'currentNotification')?.details ?? {}) as Details;
  const { answer } = useNewest(`${timeline_id} ${postid}`, async () =>
    given || !timeline_id || !postid ? undefined : getPost({ timeline_id, id: postid }),
  );
  return given ?? answer;
}

/** A post with its comments. */
export function FeedDetails(props: ScreenProps<'FeedDetails'>) {
  const post = usePost(props);
  return (
    <TrivonaKeyboardAvoidingView style={styles.root}>
      <Screen
        fluidHeader
        disablePadding
        disableLoading
        useScrollView={false}
        style={styles.page}
        navigation={props.navigation}
      >
        {post ? (
          <PostWithComments
            key={post.id}
            post={post}
            setPosts={getParam(props, 'setPosts')}
            navigation={props.navigation}
          />
        ) : post === null ? (
          <PageNotice title={translate('Generic.Error.Message.text')} />
        ) : (
          <TrivonaLoading size="large" color={AppColors.pumpkinOrange} style={styles.root} />
        )}
      </Screen>
    </TrivonaKeyboardAvoidingView>
  );
}

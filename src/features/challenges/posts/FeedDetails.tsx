/*
 * Shows one post with its comments, whichever way the page was reached. `usePost` settles which
 * post that is and loads it if only its ids are known, and the page turns the result into one of
 * four views: the post, a notice, a retry or a spinner.
 */
import { StyleSheet } from 'react-native';
import type { PostDetails } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { AppColors, TrivonaKeyboardAvoidingView, TrivonaLoading } from '../../../ui';
import { PageNotice } from '../../../widgets/pages/PageNotice';
import { NotLoaded } from '../../../widgets/placeholders';
import { Screen } from '../../../widgets/screen';
import { useNewest } from '../../../widgets/useNewest';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { findPost } from '../timeline/findPost';
import { useSingleRequest } from '../timeline/useSingleRequest';
import { asListed } from '../timeline/useTimeline';
import { PostWithComments } from './PostWithComments';

const styles = StyleSheet.create({
  root: { flex: 1 },
  page: { backgroundColor: AppColors.fullwhite },
});

/**
 * The post that the page was opened with, or else the one that a notification names. It is null if there is none, and
 * undefined until it has loaded.
 */
function usePost(props: ScreenProps<'FeedDetails'>) {
  // A post passed along wins over a notification, and then nothing is requested.
  const given = getParam(props, 'singleFeed');
  const { timeline_id, postid: id } = (getParam(props, 'currentNotification')?.details ?? {}) as PostDetails;
  // Both ids are needed to find a post. If one is missing and no post was given, the result is
  // null and the page shows the notice.
  const isNamed = !given && Boolean(timeline_id && id);
  // The post is wrapped in an object, so that an answer saying there is no such post differs from
  // the null answer that counts as a failure.
  const { answer, reload } = useNewest(`${timeline_id} ${id}`, async () => {
    if (!isNamed || !id) return undefined;
    const post = await findPost({ timeline_id, id });
    return { post: post && asListed(post) };
  });
  const { isBusy, send } = useSingleRequest();
  const hasFailed = isNamed && answer === null;
  const retry = () => void send(reload);
  // Retries only after a failure, so a post that has loaded isn't requested again.
  useWhenBack(() => {
    if (hasFailed) retry();
  });
  // After a failure `answer?.post` is undefined and not null, so the page doesn't claim that the
  // post is missing. During a retry `hasFailed` is held back, which brings the spinner back
  // instead of the retry button.
  return { post: given ?? (isNamed ? answer?.post : null), hasFailed: hasFailed && !isBusy, retry };
}

export function FeedDetails(props: ScreenProps<'FeedDetails'>) {
  const { post, hasFailed, retry } = usePost(props);
  // Null has to be told apart from undefined here: null is final, undefined means still loading or
  // failed. The key gives another post a fresh component, so that no comments or half-written text
  // carry over from the previous one.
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
          <PostWithComments key={post.id} post={post} navigation={props.navigation} />
        ) : post === null ? (
          <PageNotice title={translate('Generic.Error.Message.text')} />
        ) : hasFailed ? (
          <NotLoaded onRetry={retry} />
        ) : (
          <TrivonaLoading size="large" color={AppColors.pumpkinOrange} style={styles.root} />
        )}
      </Screen>
    </TrivonaKeyboardAvoidingView>
  );
}

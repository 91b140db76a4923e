/*
 * Draws one post as a card with a heading, a picture or video, the figures and the buttons. The
 * post object is shared and changed in place, which `memo` can't notice, so the card subscribes to
 * likes, comments and the liked state through `usePostFigures`. A like runs in a circle: the
 * button calls a reaction, which starts the request and calls `setLiked`, and the subscription
 * then redraws the card.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { FeedPost } from '../../../api/records';
import { firstAndSecondName, imageURL } from '../../../helpers/challenges';
import { DateHelper } from '../../../helpers/DateHelper';
import { date } from '../../../platform/dates';
import { services } from '../../../runtime/services';
import { likePost, unlikePost } from '../../../store/actions';
import { AppColors, Responsive, TrivonaView } from '../../../ui';
import type { ScreenNavigation } from '../../../widgets/screen';
import { isAdministrator, isOwn } from './administrator';
import { CardHeading } from './CardHeading';
import { FeedButton } from './FeedButton';
import { FeedInfo } from './FeedInfo';
import { FeedVideo } from './FeedVideo';
import { setLiked, usePostFigures } from './figures';
import { MainFeedImage } from './MainFeedImage';
import { photoOf } from './MemberPhoto';

const { rh } = Responsive;

const styles = StyleSheet.create({
  card: { paddingTop: rh(12), backgroundColor: AppColors.fullwhite },
  media: { marginTop: rh(10) },
});

export interface FeedComponentProps {
  singleFeed: FeedPost;
  onComment?: () => void;
  onCommentsPress?: () => void;
  onImagePress?: () => void;
  onPostOptionsPressed?: () => void;
  showAdminMenu?: boolean;
  onPinPostOptionsPressed?: () => void;
  onDeletePostPressed?: () => void;
  isPinnedPost?: boolean;
  /** The challenge that the timeline belongs to. */
  challengeId?: string;
}

/** A like shows at once, and stays even if the request fails. */
function useReactions(post: FeedPost) {
  // Both callbacks stay the same for as long as the post does. If only the number of comments
  // changes, the memoised `FeedButton` gets equal props and isn't redrawn.
  return useMemo(() => {
    // A function, so that the ids are read from the post at the moment of the press.
    const interaction = () => ({ type: 'like', timeline_id: post.timeline_id, post_id: post.id });
    return {
      likeAction: () => {
        services.FacebookManager.event('challenge_react', { type: '3ash' });
        void likePost(interaction());
        // Doesn't wait for the request above. With 4 likes, the post has 5 as soon as this
        // returns, and its other views have been told.
        setLiked(post, true);
      },
      unlikeAction: () => {
        void unlikePost(interaction());
        // `setLiked` stops at 0, so taking back a like from a post without any leaves the number
        // at 0.
        setLiked(post, false);
      },
    };
  }, [post]);
}

function Media({ post, onImagePress }: { post: FeedPost; onImagePress?: () => void }) {
  const { image, video } = post;
  // Keeps one source object per path, since a new object at each render would defeat the `memo` of
  // `MainFeedImage`. The hook has to stay above the returns, because React needs the same hooks in
  // each render.
  const source = useMemo(() => ({ uri: image && imageURL(image) }), [image]);
  // The picture wins if a post has both a picture and a video.
  if (image)
    return <MainFeedImage containerStyle={styles.media} image={source} onImagePress={onImagePress} />;
  return video ? <FeedVideo containerStyle={styles.media} source={imageURL(video)} /> : null;
}

/** A post of a timeline. It handles likes and presses on the author's photo itself, the screen all others. */
export const FeedComponent = memo(({ singleFeed: post, ...props }: FeedComponentProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const { likes, comments, isLiked } = usePostFigures(post);
  const reactions = useReactions(post);
  const { user: author, createdAt } = post;
  const isMine = isOwn(author);
  // Any permission on the author counts unless it is null or undefined, so 0 would count too. The
  // permissions stored on this phone describe the user alone, which is why they are asked only for
  // the user's own posts.
  const isByAdmin = author?.permission != null || (isMine && isAdministrator(props.challengeId));
  // Handed to the heading only if there is an author who isn't the user. Otherwise the photo gets
  // no press handler.
  const openAuthor = () => author && navigation.navigate('AnotherProfileScreen', { userId: author.id });
  return (
    <TrivonaView style={styles.card}>
      <CardHeading
        image={photoOf(author?.profile_pic)}
        name={firstAndSecondName(author?.name)}
        feedDate={DateHelper.getDuration(createdAt, date())}
        des={post.description}
        isAdmin={isByAdmin}
        isPinnedPost={props.isPinnedPost}
        showAdminMenu={props.showAdminMenu}
        onUserImagePressed={author && !isMine ? openAuthor : undefined}
        onPostOptionsPressed={props.onPostOptionsPressed}
        onPinPostOptionsPressed={props.onPinPostOptionsPressed}
        onDeletePostPressed={props.onDeletePostPressed}
      />
      <Media post={post} onImagePress={props.onImagePress} />
      <FeedInfo motivationsCount={likes} commentsCount={comments} onCommentsPress={props.onCommentsPress} />
      <FeedButton {...reactions} isLiked={isLiked} onComment={props.onComment} />
    </TrivonaView>
  );
});

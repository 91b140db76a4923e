/*
 * Draws one post as a card of stacked layers: a logo, the picture over it, for videos a preview
 * over that, and on top a dark button with signs and title. Pressing a video hands it to the home;
 * pressing an article opens its page in the browser screen.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Cache } from '../../../api/Cache';
import type { Post } from '../../../api/records';
import { services } from '../../../runtime/services';
import {
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { useLater } from '../../../widgets/useLater';
import type { HomeVideo } from '../home';
import { isVideo } from './orderPosts';
import { postStyles } from './postStyles';

const { rh, rw } = Responsive;

/**
 * The signs sit at the end of their row. The star's automatic margin takes up the free space,
 * which moves it to the start and leaves the other sign in place.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  frame: { ...StyleSheet.absoluteFill, borderRadius: rw(5), overflow: 'hidden' },
  layer: { flex: 1, justifyContent: 'space-between', padding: rw(12), backgroundColor: 'rgba(0, 0, 0, .5)' },
  signs: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: rw(8) },
  sign: { width: rw(24), height: rw(24) },
  star: { marginEnd: 'auto' },
  title: { ...letters('Bold', 15, COLORS.primary.white), ...typography().alignStart, lineHeight: rh(24) },
});

/**
 * Imported on demand, so the code for previews isn't needed to draw the first cards.
 */
const loadPreview = async () => (await import('./VideoPreview')).VideoPreview;

interface PostCardProps {
  model: Post;
  /**
   * Should stay the same function between renders, or memo can't spare the card a new one.
   */
  showVideo: (video: HomeVideo) => void;
}

/** If there is no picture, the server sends an address with "/null" in it. */
const hasPicture = ({ thumb }: Post): boolean => Boolean(thumb) && !thumb?.includes('/null');

/**
 * The logo shows until something covers it. A post without a picture counts as drawn at once,
 * since no load would ever report its end.
 */
function Picture({ model }: { model: Post }) {
  // The video loads after the picture, which matters more with a bad connection.
  const [isDrawn, setDrawn] = useState(!hasPicture(model));
  // Has no value until the import is done, so the preview below checks for it.
  const VideoPreview = useLater(loadPreview);
  return (
    <>
      <TrivonaView style={postStyles.middle}>
        <TrivonaImage source={IMAGES.placeHolderImage} resizeMode="contain" style={postStyles.logo} />
      </TrivonaView>
      {hasPicture(model) && (
        <ImageWithCaching
          withoutDefault
          source={model.thumb}
          resizeMode="cover"
          style={styles.fill}
          onLoadEnd={() => setDrawn(true)}
        />
      )}
      {isDrawn && isVideo(model) && VideoPreview && <VideoPreview video={model.link} />}
    </>
  );
}

/** A video, which the home plays, or an article, which opens in the app's browser. */
export const PostCard = memo(({ model, showVideo }: PostCardProps) => {
  const navigation = useNavigation();
  const { id, title, thumb, starred } = model;
  const plays = isVideo(model);
  function open(): void {
    if (plays) {
      showVideo(model);
      return;
    }
    // Recorded for articles only; a video has already returned above.
    services.FacebookManager.event('viewblogarticle');
    navigation.navigate('Browser', { url: `${Cache.BaseURL()}/post/${id}` });
  }
  // The card carries the shadow, while the frame inside it cuts the layers to round corners;
  // clipping on the card itself could cut off the shadow. The key starts Picture anew when the
  // address changes, so it waits for the new picture.
  return (
    <TrivonaView style={postStyles.card}>
      <TrivonaView style={styles.frame}>
        <Picture key={thumb} model={model} />
        <FadingButton accessibilityRole={plays ? 'button' : 'link'} style={styles.layer} onPress={open}>
          <TrivonaView style={styles.signs}>
            {starred === 1 && (
              <TrivonaImage source={IMAGES.star} resizeMode="contain" style={[styles.sign, styles.star]} />
            )}
            <TrivonaImage
              source={plays ? IMAGES.videoIcon : IMAGES.article}
              resizeMode="contain"
              style={styles.sign}
            />
          </TrivonaView>
          <TrivonaText numberOfLines={3} style={styles.title}>
            {title}
          </TrivonaText>
        </FadingButton>
      </TrivonaView>
    </TrivonaView>
  );
});

/*
 * Shows a card with a picture, a title beside a green check, and a message. The timing belongs to
 * useBannerMotion, which takes the time to stay and the callback, and returns the style that moves
 * the card. The same texts go to useAnnounced, whose result is spread onto the card. No state is
 * kept here, so the parent decides when to mount and unmount it.
 */
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  COLORS,
  generateShadow,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { useAnnounced } from '../../../ui/useAnnounced';
import { useBannerMotion } from '../../../ui/windows/useBannerMotion';

const { rh, rw } = Responsive;

/**
 * Kept outside the component, so that every render hands useBannerMotion the same array.
 */
const LEAVING = [1500, 1500];
const CIRCLE = rw(60);

const styles = StyleSheet.create({
  card: {
    ...generateShadow(3),
    position: 'absolute',
    zIndex: 100,
    top: rh(40),
    start: rw(16),
    end: rw(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    padding: rw(16),
    borderRadius: rw(20),
    backgroundColor: COLORS.primary.white,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
  },
  picture: { width: rw(40), height: rw(40) },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 16, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
  message: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'left' },
});

interface ChallengeSuccessPopupProps {
  mainTitle?: string;
  message?: string;
  /** Called when the message begins to disappear. */
  onSuccessFinish: () => void;
  /** Milliseconds for which the message stays. */
  apearTime?: number;
  /**
   * Without a picture, one of the smartMessages images is used.
   */
  image?: PictureSource;
  imageBackground?: string;
  /**
   * Applied last, so it wins over the card's own style and also over the moving one where both set
   * the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A message that slides in over the top of the page and disappears by itself. */
export function ChallengeSuccessPopup(props: ChallengeSuccessPopupProps) {
  const { apearTime = 1000, imageBackground = 'rgba(255, 126, 0, 0.1)' } = props;
  const moving = useBannerMotion(apearTime, props.onSuccessFinish, LEAVING);
  // Missing parts are dropped before joining: a title and a message become two lines, a message
  // alone becomes one line without a leading break.
  const announced = useAnnounced([props.mainTitle, props.message].filter(Boolean).join('\n'), 'notice');
  return (
    <Animated.View {...announced} style={[styles.card, moving, props.style]}>
      <TrivonaView style={[styles.circle, { backgroundColor: imageBackground }]}>
        <TrivonaImage
          source={props.image ?? (IMAGES.smartMessages[25] as number)}
          resizeMode="contain"
          style={styles.picture}
        />
      </TrivonaView>
      <TrivonaView style={styles.texts}>
        <TrivonaView style={styles.titleRow}>
          <TrivonaText style={styles.title}>{props.mainTitle}</TrivonaText>
          <SVG.GreenCheckCircle width={rw(20)} height={rw(20)} />
        </TrivonaView>
        <TrivonaText style={styles.message}>{props.message}</TrivonaText>
      </TrivonaView>
    </Animated.View>
  );
}

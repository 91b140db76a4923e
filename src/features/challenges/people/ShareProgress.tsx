/*
 * Draws a picture with a title, a subtitle and three workout values over it. It only draws: the
 * round camera area has no press handler, and nothing is shared from here.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import {
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
const { alignStart } = typography();
/**
 * Both the width and the height, and halved the radius, which makes the area a circle.
 */
const CIRCLE = rw(84);

/**
 * Built once when the module loads, so the card's height comes from the window at that moment: a
 * window 800 high gives a card of 400. The content fills the card and is pushed to its bottom,
 * while the camera is placed absolutely and takes no room from the texts.
 */
const styles = StyleSheet.create({
  card: { width: '100%', height: windowSize().height / 2, borderRadius: rw(16) },
  content: { flex: 1, justifyContent: 'flex-end', gap: rh(4), padding: rw(16) },
  camera: {
    position: 'absolute',
    top: rw(16),
    end: rw(16),
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(2),
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: 'rgba(0, 0, 0, .45)',
  },
  cameraText: { ...letters('SemiBold', 11, '#fff'), textAlign: 'center' },
  title: { ...letters('Bold', 27, '#fff'), ...alignStart },
  subTitle: { ...letters('Regular', 15, '#fff'), ...alignStart },
  values: { flexDirection: 'row', justifyContent: 'space-between', gap: rw(12), marginTop: rh(16) },
  label: { ...letters('Regular', 13, '#fff'), ...alignStart },
  value: { ...letters('Bold', 17, '#fff'), ...alignStart },
});

/**
 * The values are finished strings and are shown as they come, so the caller adds units and
 * translates the level.
 */
interface ShareProgressProps {
  title: string;
  subTitle: string;
  workoutDuration: string;
  workoutCount: string;
  workoutLevel: string;
}

/** A picture to share, with the member's progress on it. */
export function ShareProgress(props: ShareProgressProps) {
  // Each pair joins a text key with its value, in the order of the row. The key also serves as the
  // React key, so it must not occur twice.
  const values: [label: TextKey, value: string][] = [
    ['share.progress.duration', props.workoutDuration],
    ['share.progress.count', props.workoutCount],
    ['share.progress.level', props.workoutLevel],
  ];
  return (
    <TrivonaImage source={IMAGES.shareCelebrationBg as PictureSource} style={styles.card}>
      <TrivonaView style={styles.content}>
        <TrivonaView style={styles.camera}>
          <SVG.CameraSVG width={rw(24)} height={rw(24)} fill="#fff" />
          <TrivonaText style={styles.cameraText}>{translate('share.progress.photo', true)}</TrivonaText>
        </TrivonaView>
        <TrivonaText style={styles.title}>{props.title}</TrivonaText>
        <TrivonaText style={styles.subTitle}>{props.subTitle}</TrivonaText>
        <TrivonaView style={styles.values}>
          {values.map(([label, value]) => (
            <TrivonaView key={label}>
              <TrivonaText style={styles.label}>{translate(label)}</TrivonaText>
              <TrivonaText style={styles.value}>{value}</TrivonaText>
            </TrivonaView>
          ))}
        </TrivonaView>
      </TrivonaView>
    </TrivonaImage>
  );
}

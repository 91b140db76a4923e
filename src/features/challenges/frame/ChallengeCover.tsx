import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { ChallengeInfo } from '../../../api/records';
import { imageURL } from '../../../helpers/challenges';
import { useWindowSize } from '../../../platform/window';
import { AppColors, Responsive, Shade, TrivonaImage, TrivonaView } from '../../../ui';

/** Keeps the band visible above the logo, even on short screens. */
const LOWEST_BAND = Responsive.rw(104);

const styles = StyleSheet.create({
  cover: { width: '100%' },
  fill: { width: '100%', height: '100%' },
  shade: StyleSheet.absoluteFill,
});

type Colours = readonly [string, string, ...string[]];

/** Old challenges have a single colour, or a colour name instead of a list. */
const coloursOf = ({ bg_color }: ChallengeInfo): Colours =>
  Array.isArray(bg_color) && bg_color.length > 1
    ? (bg_color as [string, string])
    : AppColors.blue100_orange100;

const SHADE = ['rgba(0, 0, 0, .25)', 'rgba(0, 0, 0, 0)'] as const;

/** The picture of the challenge, or a lower band in its colours if it has none. */
export function ChallengeCover(props: { info?: ChallengeInfo | null }) {
  const info = props.info ?? {};
  const { height } = useWindowSize();
  const colours = coloursOf(info);
  if (!info.bg_image)
    return (
      <LinearGradient
        colors={colours}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1.6 }}
        style={[styles.cover, { height: Math.max(height / 8, LOWEST_BAND) }]}
      />
    );
  return (
    <TrivonaView style={[styles.cover, { height: height / 4, backgroundColor: colours[0] }]}>
      <TrivonaImage source={{ uri: imageURL(info.bg_image) }} style={styles.fill} />
      <Shade colors={SHADE} style={styles.shade} />
    </TrivonaView>
  );
}

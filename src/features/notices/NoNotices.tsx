/*
 * Fills a screen that has no notices to list with a bell in a circle and a line of text.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { COLORS, letters, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';

const { rh, rw } = Responsive;

/**
 * The circle's side. Half of it is the radius, and the bell takes half of the width.
 */
const CIRCLE = rw(144);

/**
 * As the content is centred in what the padding leaves, a bottom padding of rh(120) lifts it by
 * half of that, rh(60).
 */
const styles = StyleSheet.create({
  // Centred in the space below the header, the content would look too low.
  root: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rh(24), paddingBottom: rh(120) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff3e6',
  },
  bell: { width: rw(72), height: rw(72) },
  text: { ...letters('SemiBold', 17, COLORS.text.t500), textAlign: 'center' },
});

export const NoNotices = () => (
  <TrivonaView style={styles.root}>
    <TrivonaView style={styles.circle}>
      <TrivonaImage source={IMAGES.notifyBig} resizeMode="contain" style={styles.bell} />
    </TrivonaView>
    <TrivonaText style={styles.text}>{translate('NotificationCenter.empty')}</TrivonaText>
  </TrivonaView>
);

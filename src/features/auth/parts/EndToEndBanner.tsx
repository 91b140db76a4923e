import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingVertical: rh(10),
    paddingHorizontal: rw(12),
    borderRadius: rw(12),
    backgroundColor: COLORS.green.g50,
  },
  side: { width: rw(24), height: rw(24) },
  title: { ...letters('SemiBold', 14, COLORS.green.g700), flex: 1, textAlign: 'center' },
});

/** Tells that what the user enters below stays private. */
export const EndToEndBanner = ({ title = translate('endToEnd.title') }: { title?: string }) => (
  <TrivonaView style={styles.strip}>
    <TrivonaView style={styles.side}>
      <SVG.LockInLinedSVG width={rw(24)} height={rw(24)} fill={COLORS.green.g700} />
    </TrivonaView>
    <TrivonaText style={styles.title}>{title}</TrivonaText>
    <TrivonaView style={styles.side} />
  </TrivonaView>
);

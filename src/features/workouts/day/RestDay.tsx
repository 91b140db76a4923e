import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), paddingVertical: rh(8) },
  texts: { flex: 1 },
  title: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  message: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
});

export const RestDay = () => (
  <TrivonaView style={styles.row}>
    <SVG.InfoCircle width={rw(24)} height={rw(24)} fill={COLORS.text.t500} />
    <TrivonaView style={styles.texts}>
      <TrivonaText style={styles.title}>{translate('workout.common.restDay')}</TrivonaText>
      <TrivonaText style={styles.message}>{translate('workout.common.restDayMessage')}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);

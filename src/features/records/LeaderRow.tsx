import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { AppColors, COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets';

const { rw } = NewResponsive;

const LEADER = '-'.repeat(200);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  name: letters('Regular', 15, COLORS.gray.g700),
  leader: { flex: 1, height: rw(20), overflow: 'hidden' },
  dashes: { ...letters('Regular', 12, COLORS.gray.g300), position: 'absolute', start: 0, width: 2000 },
  value: letters('Bold', 18, COLORS.gray.g900),
});

/** A name, and its value at the end of a dashed line. */
export function LeaderRow({ icon, name, value }: { icon: IconKey; name: string; value: string }) {
  const Icon = SVG[icon];
  return (
    <TrivonaView style={styles.row}>
      <Icon width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange90} />
      <TrivonaText style={styles.name}>{name}</TrivonaText>
      <TrivonaView aria-hidden style={styles.leader}>
        <TrivonaText style={styles.dashes}>{LEADER}</TrivonaText>
      </TrivonaView>
      <TrivonaText testID="value" style={styles.value}>
        {getIndianNumber(value)}
      </TrivonaText>
    </TrivonaView>
  );
}

import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  line: { flex: 1, height: 1, backgroundColor: COLORS.gray.g200 },
  text: letters('Regular', 14, COLORS.text.t500),
});

/** Divides the ways to sign in or up. */
export const OrLine = ({ text }: { text: string }) => (
  <TrivonaView style={styles.row}>
    <TrivonaView style={styles.line} />
    <TrivonaText style={styles.text}>{text}</TrivonaText>
    <TrivonaView style={styles.line} />
  </TrivonaView>
);

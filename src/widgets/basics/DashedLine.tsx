import { StyleSheet } from 'react-native';
import { TrivonaView } from '../../ui';

const styles = StyleSheet.create({
  // Phones can't draw a dashed border on one side only: the other sides are cut off.
  line: { flex: 1, width: 1, overflow: 'hidden' },
  dashes: { flex: 1, width: 4, borderWidth: 1, borderStyle: 'dashed' },
});

/** A vertical line that fills the space between two entries of a list. */
export const DashedLine = ({ color }: { color: string }) => (
  <TrivonaView style={styles.line}>
    <TrivonaView style={[styles.dashes, { borderColor: color }]} />
  </TrivonaView>
);

import { StyleSheet } from 'react-native';
import { TrivonaView } from '../../ui';

const styles = StyleSheet.create({
  // Phones draw no dashes on a single side: the rest of the box is cut off.
  line: { flex: 1, width: 1, overflow: 'hidden' },
  dashes: { flex: 1, width: 4, borderWidth: 1, borderStyle: 'dashed' },
});

/** Runs down the rest of its place, between the stops of a way. */
export const DashedLine = ({ color }: { color: string }) => (
  <TrivonaView style={styles.line}>
    <TrivonaView style={[styles.dashes, { borderColor: color }]} />
  </TrivonaView>
);

/*
 * Draws a small green dot with a date beside it, centred in a row. The text arrives finished, from
 * dateText in ChallengePage, so nothing is parsed or formatted here.
 */
import { StyleSheet } from 'react-native';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rw(6), marginTop: rh(2) },
  dot: { width: rw(8), height: rw(8), borderRadius: rw(4), backgroundColor: '#00C853' },
  date: letters('SemiBold', 14, '#007A35'),
});

export const ChallengeDate = ({ date }: { date: string }) => (
  <TrivonaView style={styles.row}>
    <TrivonaView style={styles.dot} />
    <TrivonaText style={styles.date}>{date}</TrivonaText>
  </TrivonaView>
);

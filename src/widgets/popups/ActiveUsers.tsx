/*
 * Shows a translated sentence in a coloured strip, with the number of users highlighted inside it.
 */
import { StyleSheet } from 'react-native';
import { counted, translate } from '../../i18n';
import { COLORS, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  strip: { paddingVertical: rh(8), paddingHorizontal: rw(16), backgroundColor: COLORS.orange.o50 },
  text: { ...letters('Bold', 14, COLORS.text.t900), textAlign: 'center' },
  number: { color: COLORS.primary.orange },
});

/** How many users are working out at this moment. */
export function ActiveUsers({ activeUsersNumber = 0 }: { activeUsersNumber?: number | string }) {
  // Text is accepted too, so "1" also selects the singular sentence.
  const count = Number(activeUsersNumber);
  // The translation marks the place of the number with "###": "A ### B" gives "A " and " B".
  // Anything after a second marker would be dropped.
  const [before, after] = translate(count === 1 ? 'activeUsers.one' : 'activeUsers.many').split('###');
  return (
    <TrivonaView style={styles.strip}>
      <TrivonaText style={styles.text}>
        {before}
        <TrivonaText style={styles.number}>{counted(count, 'champion')}</TrivonaText>
        {after}
      </TrivonaText>
    </TrivonaView>
  );
}

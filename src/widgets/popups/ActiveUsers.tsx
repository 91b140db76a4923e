import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { COLORS, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  strip: { paddingVertical: rh(8), paddingHorizontal: rw(16), backgroundColor: COLORS.orange.o50 },
  text: { ...letters('Bold', 14, COLORS.text.t900), textAlign: 'center' },
  number: { color: COLORS.primary.orange },
});

/** How many are working out at this moment. */
export const ActiveUsers = ({ activeUsersNumber }: { activeUsersNumber?: number | string }) => (
  <TrivonaView style={styles.strip}>
    <TrivonaText style={styles.text}>
      {translate('activeUsers.before')} <TrivonaText style={styles.number}>{activeUsersNumber}</TrivonaText>{' '}
      {translate('activeUsers.after')}
    </TrivonaText>
  </TrivonaView>
);

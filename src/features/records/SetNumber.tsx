import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../ui';

const { rw } = NewResponsive;

/** The circle, and what stands in one line with it. */
export const BADGE = rw(32);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: COLORS.gray.g100,
  },
  number: letters('Bold', 15, COLORS.gray.g700),
  title: letters('Bold', 14, COLORS.gray.g700),
});

/** How the row of a set begins: its number and the word for it. */
export const SetNumber = ({ number }: { number?: number }) => (
  <>
    <TrivonaView style={styles.badge}>
      <TrivonaText style={styles.number}>{number}</TrivonaText>
    </TrivonaView>
    <TrivonaText style={styles.title}>{translate('workouts.logging.set')}</TrivonaText>
  </>
);

import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../i18n';
import { COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../ui';

const { rw } = NewResponsive;

/** The size of the circle, and of what is aligned with it. */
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
  unseen: { opacity: 0 },
});

/** If it is unseen it only takes up its space, so that what follows is aligned with the circles of the sets. */
export const SetTitle = ({ isUnseen = false }: { isUnseen?: boolean }) => (
  <TrivonaText aria-hidden={isUnseen} style={[styles.title, isUnseen && styles.unseen]}>
    {translate('workouts.logging.set')}
  </TrivonaText>
);

/** How the row of a set begins: "Set 1". */
export const SetNumber = ({ number }: { number?: number }) => (
  <>
    <SetTitle />
    <TrivonaView style={styles.badge}>
      <TrivonaText style={styles.number}>{getIndianNumber(number)}</TrivonaText>
    </TrivonaView>
  </>
);

/*
 * Draws a place number on a coloured disc, and shares its size and the gold colour with the cards
 * of members.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rw } = Responsive;

export const GOLD = '#DAA520';

/**
 * Also the height of the empty badge in UnknownMember, which keeps both cards equally high.
 */
export const BADGE_SIZE = rw(22);

/**
 * The width is a minimum, so a long number stretches the disc into a pill while its height stays.
 */
const styles = StyleSheet.create({
  disc: {
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    paddingHorizontal: rw(3),
    borderWidth: 1,
    borderColor: COLORS.primary.white,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { ...letters('Bold', 11, COLORS.primary.white), lineHeight: rw(18), textAlign: 'center' },
});

interface BadgeProps {
  num: number;
  color: string;
}

/** The number of a place in a ranking, not a badge that users earn. */
export const Badge = ({ num, color }: BadgeProps) => (
  <TrivonaView style={[styles.disc, { backgroundColor: color }]}>
    <TrivonaText style={styles.number}>{getIndianNumber(num)}</TrivonaText>
  </TrivonaView>
);

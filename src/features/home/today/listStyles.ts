/*
 * Supplies a style sheet for other modules, its vertical spacing scaled by `rh` and its side
 * padding by `rw`.
 */
import { StyleSheet } from 'react-native';
import { COLORS, Responsive } from '../../../ui';

const { rh, rw } = Responsive;

/** The white area behind the tasks. */
export const listStyles = StyleSheet.create({
  block: {
    marginTop: rh(8),
    paddingHorizontal: rw(16),
    paddingTop: rh(16),
    paddingBottom: rh(4),
    backgroundColor: COLORS.primary.white,
  },
});

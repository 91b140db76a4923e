/*
 * Holds the look of the chips on a card. The keys are the names of Chip's own style props, so a
 * card spreads the whole object into a Chip, and a renamed key would no longer reach it.
 */
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, typography } from '../../../ui';

const { rh, rw } = Responsive;

/** Small enough for several chips side by side on a card. */
export const chipStyles = StyleSheet.create({
  containerStyle: {
    flexShrink: 1,
    paddingVertical: rh(3),
    paddingHorizontal: rw(8),
    borderRadius: rw(8),
    backgroundColor: COLORS.gray.g100,
  },
  titleStyle: { flexShrink: 1, ...letters('SemiBold', 12, COLORS.text.t900), ...typography().alignStart },
  leftImageStyle: { width: rw(14), height: rw(14), marginEnd: rw(5) },
  rightImageStyle: { width: rw(14), height: rw(14), marginStart: rw(5) },
});

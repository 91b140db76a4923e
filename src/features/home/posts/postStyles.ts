/*
 * Holds the sizes and styles that keep posts and placeholders alike. A card is as high as the
 * window divided by 3.2, for example 250 for 800, measured once when the module loads.
 */
import { StyleSheet } from 'react-native';
import { windowSize } from '../../../platform/window';
import { COLORS, generateShadow, letters, Responsive, typography } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * The slider adds this width and the gap to get its scroll step, so the styles below must use
 * both.
 */
export const CARD_WIDTH = rw(160);
export const GAP = rw(12);

/** Shared by the posts and their placeholders. */
export const postStyles = StyleSheet.create({
  band: {
    marginTop: rh(8),
    paddingVertical: rh(16),
    gap: rh(12),
    backgroundColor: COLORS.primary.white,
  },
  title: {
    ...letters('Bold', 18, COLORS.text.t900),
    ...typography().alignStart,
    paddingHorizontal: rw(16),
  },
  // Room for the shadows, which the row would cut off.
  row: { gap: GAP, paddingHorizontal: rw(16), paddingVertical: 4 },
  card: {
    width: CARD_WIDTH,
    height: windowSize().height / 3.2,
    borderRadius: rw(5),
    backgroundColor: COLORS.gray.g100,
    ...generateShadow(2),
  },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  logo: { width: rw(80), height: rw(45) },
});

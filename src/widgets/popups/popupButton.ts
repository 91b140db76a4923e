import type { ViewStyle } from 'react-native';
import { Responsive } from '../../ui';

const { rh } = Responsive;

/**
 * The style of the button at the end of a centred card: as wide as the card, and high enough for a thumb on a short
 * screen.
 */
export const popupButton: ViewStyle = {
  alignSelf: 'stretch',
  height: Math.max(rh(56), 46),
  marginTop: rh(24),
  borderRadius: 28,
};

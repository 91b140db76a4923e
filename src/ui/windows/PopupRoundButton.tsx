/*
 * Draws the round button in a popup's corner, or nothing if neither icon is asked for. Cross and
 * arrow share their properties and their handler, so they differ in looks and in the spoken name,
 * not in effect.
 */
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { SVG } from '../assets/SVG';
import { CloseButton } from '../components/CloseButton';
import { rw } from '../Responsive';
import { ThemeContext } from '../theme';
import { FadingButton } from '../wrappers/FadingButton';
import { popupContainerStyles as styles } from './popupContainerStyles';

export interface PopupRoundButtonProps {
  withCloseIcon?: boolean;
  withBackIcon?: boolean;
  closeIconStyle?: StyleProp<ViewStyle>;
  togglePopup?: () => void;
}

const BackIcon = () => (
  <SVG.BackArrow width={rw(24)} height={rw(24)} style={use(ThemeContext).common.reverse} />
);

/** The button in the corner of a popup that closes it: a cross, or else an arrow. */
export function PopupRoundButton(props: PopupRoundButtonProps) {
  const { withCloseIcon, withBackIcon, closeIconStyle, togglePopup } = props;
  // `closeIconStyle` comes second and so can override the standard place. The wrapper keeps the
  // press event from `togglePopup`, which may be missing.
  const place = { hitSlop: 8, style: [styles.roundButton, closeIconStyle], onPress: () => togglePopup?.() };
  // The cross wins if both icons are asked for.
  if (withCloseIcon) return <CloseButton size={rw(15)} {...place} />;
  if (!withBackIcon) return null;
  return (
    <FadingButton accessibilityLabel={translate('screen.back')} {...place}>
      <BackIcon />
    </FadingButton>
  );
}

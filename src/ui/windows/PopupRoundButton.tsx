import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { SVG } from '../assets/SVG';
import { rw } from '../Responsive';
import { ThemeContext } from '../theme';
import { TrivonaPressable } from '../wrappers/plain';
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

/** The way out in the corner of a popup: a cross, or else an arrow. */
export function PopupRoundButton(props: PopupRoundButtonProps) {
  const { withCloseIcon, withBackIcon, closeIconStyle, togglePopup } = props;
  if (!withCloseIcon && !withBackIcon) return null;
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(withCloseIcon ? 'screen.close' : 'screen.back')}
      hitSlop={8}
      style={[styles.roundButton, closeIconStyle]}
      onPress={() => togglePopup?.()}
    >
      {withCloseIcon ? <SVG.CloseIconSVG width={rw(15)} height={rw(15)} /> : <BackIcon />}
    </TrivonaPressable>
  );
}

import type { TouchableOpacityProps } from 'react-native';
import { translate } from '../../i18n';
import { SVG } from '../assets/SVG';
import { FadingButton } from '../wrappers/FadingButton';

interface CloseButtonProps extends Omit<TouchableOpacityProps, 'children'> {
  /** Size of the cross. It is an icon, since a browser couldn't load a picture without a connection. */
  size: number;
  color?: string;
}

export const CloseButton = ({ size, color, ...button }: CloseButtonProps) => (
  <FadingButton accessibilityLabel={translate('screen.close')} {...button}>
    <SVG.Close width={size} height={size} fill={color} />
  </FadingButton>
);

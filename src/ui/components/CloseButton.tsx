import type { TouchableOpacityProps } from 'react-native';
import { translate } from '../../i18n';
import { SVG } from '../assets/SVG';
import { FadingButton } from '../wrappers/FadingButton';

interface CloseButtonProps extends Omit<TouchableOpacityProps, 'children'> {
  /** Of the cross. It is drawn: without a line a browser would have no picture of it. */
  size: number;
  color?: string;
}

export const CloseButton = ({ size, color, ...button }: CloseButtonProps) => (
  <FadingButton accessibilityLabel={translate('screen.close')} {...button}>
    <SVG.Close width={size} height={size} fill={color} />
  </FadingButton>
);

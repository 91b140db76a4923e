import type { ReactNode } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { SVG } from '../assets/SVG';
import { rw } from '../Responsive';
import { useAnnounced } from '../useAnnounced';
import { TrivonaText } from '../wrappers';
import { popupStyles as styles } from './popupStyles';
import { useBannerMotion } from './useBannerMotion';

export interface SuccessPopupProps {
  messageText?: string;
  /** Called once, when the banner starts to leave. */
  onSuccessFinish?: () => void;
  /** Milliseconds that it stays in sight. */
  apearTime?: number;
  icon?: () => ReactNode;
  hideCheckMarkIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A green banner over the top of its parent. Shows once for each mount, and leaves by itself. */
export function SuccessPopup(props: SuccessPopupProps) {
  const { messageText, onSuccessFinish, apearTime, icon, hideCheckMarkIcon = false, style } = props;
  const moving = useBannerMotion(apearTime, onSuccessFinish);
  const announced = useAnnounced(messageText, 'notice');
  return (
    <Animated.View {...announced} style={[styles.successContainer, moving, style]}>
      {icon && <View style={styles.iconContainer}>{icon()}</View>}
      <TrivonaText style={styles.successText}>{messageText}</TrivonaText>
      {!hideCheckMarkIcon && <SVG.CheckCircleWhiteSvg width={rw(24)} height={rw(24)} />}
    </Animated.View>
  );
}

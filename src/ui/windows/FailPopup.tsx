import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { SVG } from '../assets/SVG';
import { rw } from '../Responsive';
import { useAnnounced } from '../useAnnounced';
import { TrivonaText } from '../wrappers';
import { popupStyles as styles } from './popupStyles';
import { useBannerMotion } from './useBannerMotion';

export interface FailPopupProps {
  messageText?: string;
  /** Called once, when the banner starts to leave. */
  onFailFinish?: () => void;
  /** Milliseconds that it stays in sight. */
  apearTime?: number;
  style?: StyleProp<ViewStyle>;
}

/** A red banner over the top of its parent. Shows once for each mount, and leaves by itself. */
export function FailPopup({ messageText = '', onFailFinish, apearTime, style }: FailPopupProps) {
  const moving = useBannerMotion(apearTime, onFailFinish);
  const title = translate('failPopup.errorTitle');
  const announced = useAnnounced(`${title}\n${messageText}`);
  return (
    <Animated.View {...announced} style={[styles.failsPopContainer, style, moving]}>
      <View style={styles.failsRow}>
        <View style={styles.failsCloseContainer}>
          <SVG.ClosePopupSVG width={rw(24)} height={rw(24)} />
        </View>
        <TrivonaText style={styles.failsMainTitle}>{title}</TrivonaText>
      </View>
      <TrivonaText style={styles.failsSubTitle}>{messageText}</TrivonaText>
    </Animated.View>
  );
}

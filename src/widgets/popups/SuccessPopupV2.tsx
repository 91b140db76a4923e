/*
 * Draws a banner that moves in, stays for a while and leaves by itself. `useBannerMotion` supplies
 * the moving style and calls `onFinish`, and `useAnnounced` supplies the props that make the text
 * known to screen readers. The caller has to remove the banner after that.
 */
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { popupStyles, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { letters } from '../../ui/components/letters';
import { useAnnounced } from '../../ui/useAnnounced';
import { useBannerMotion } from '../../ui/windows/useBannerMotion';

const { rw } = Responsive;

/**
 * Used for the icon and for the margin of the message, which therefore starts exactly below the
 * title: the icon's width plus the gap.
 */
const ICON = rw(24);
const GAP = rw(8);

const styles = StyleSheet.create({
  banner: { borderRadius: rw(9), backgroundColor: '#16A34A' },
  line: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  title: { ...letters('SemiBold', 15, '#f7f7f7'), flexShrink: 1, textAlign: 'left' },
  message: { ...letters('Regular', 13, '#f7f7f7'), marginStart: ICON + GAP, textAlign: 'left' },
});

interface SuccessPopupV2Props {
  title?: string;
  messageText?: string;
  /** Called once, when the banner starts to leave. */
  onFinish: () => void;
  /** Milliseconds that the banner stays visible. */
  apearTime?: number;
  style?: StyleProp<ViewStyle>;
}

/** A green banner with a title and a second line. It is shown once, when it is mounted. */
export function SuccessPopupV2({ title, messageText, onFinish, apearTime, style }: SuccessPopupV2Props) {
  // Comes last in the list of styles, so `style` from the caller can't override what the motion
  // sets.
  const moving = useBannerMotion(apearTime, onFinish);
  // Leaves out a missing part, so a title alone is announced without an empty line after it.
  const announced = useAnnounced([title, messageText].filter(Boolean).join('\n'), 'notice');
  return (
    <Animated.View {...announced} style={[popupStyles.banner, styles.banner, style, moving]}>
      <TrivonaView style={styles.line}>
        <SVG.CheckCircleWhiteSvg width={ICON} height={ICON} />
        {Boolean(title) && <TrivonaText style={styles.title}>{title}</TrivonaText>}
      </TrivonaView>
      {Boolean(messageText) && <TrivonaText style={styles.message}>{messageText}</TrivonaText>}
    </Animated.View>
  );
}

/*
 * Renders a rounded row of icon, text and amount badge that is pressable as a whole. It has no
 * state or timer, so the caller decides when it comes and goes.
 */
import { StyleSheet } from 'react-native';
import { AppColors, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';
import { letters } from '../../ui/components/letters';
import { Pressing } from '../../ui/components/Pressing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rw(8),
    paddingVertical: rh(8),
    paddingHorizontal: rw(12),
    borderRadius: rw(20),
    overflow: 'hidden',
    backgroundColor: 'rgba(30, 30, 30, 0.7)',
  },
  text: letters('SemiBold', 13, 'white'),
  badge: { paddingHorizontal: rw(8), borderRadius: rw(10), backgroundColor: 'white' },
  amount: letters('Bold', 12, AppColors.black90),
});

export interface FloatingToolTipProps {
  /**
   * If this is false or left out, the component returns the value itself, and React draws nothing.
   */
  visible?: boolean;
  text: string;
  /**
   * Goes into the badge unformatted. It isn't tested as a condition here, so 0 is passed on like
   * any other amount.
   */
  amount: string | number;
  onPress?: () => void;
}

/** A small note over other content, with an amount beside it. */
export const FloatingToolTip = ({ visible, text, amount, onPress }: FloatingToolTipProps) =>
  visible && (
    <Pressing style={styles.note} onPress={onPress}>
      <SVG.DumbbellIcon width={rw(18)} height={rw(18)} fill="white" />
      <TrivonaText style={styles.text}>{text}</TrivonaText>
      <TrivonaView style={styles.badge}>
        <TrivonaText style={styles.amount}>{amount}</TrivonaText>
      </TrivonaView>
    </Pressing>
  );

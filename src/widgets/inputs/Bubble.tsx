import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText } from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  bubble: {
    justifyContent: 'center',
    minHeight: Math.max(rh(44), 40),
    paddingHorizontal: rw(16),
    borderWidth: 1.5,
    borderRadius: rw(22),
    borderColor: '#eee',
  },
  out: { borderColor: AppColors.pumpkinOrange },
  in: { borderColor: AppColors.pumpkinOrange, backgroundColor: AppColors.pumpkinOrange },
  text: { ...letters('SemiBold', 16, AppColors.dimGray), textAlign: 'center' },
  outText: { color: AppColors.pumpkinOrange, textDecorationLine: 'line-through' },
  inText: { color: AppColors.fullwhite },
});

interface BubbleProps {
  text?: string;
  isPicked: boolean;
  /** Whether the picked things are wanted. Otherwise they are left out, and struck through. */
  isWanted?: boolean;
  /** Only used while the bubble isn't picked. */
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** One of many things that can be picked, such as foods. */
export const Bubble = memo(({ text, isPicked, isWanted = false, textStyle, onPress }: BubbleProps) => {
  const [look, textLook] = isWanted ? [styles.in, styles.inText] : [styles.out, styles.outText];
  return (
    <TrivonaPressable
      role="checkbox"
      aria-checked={isPicked}
      style={[styles.bubble, isPicked && look]}
      onPress={onPress}
    >
      <TrivonaText style={[styles.text, isPicked ? textLook : textStyle]}>{text}</TrivonaText>
    </TrivonaPressable>
  );
});

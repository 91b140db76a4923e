import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppColors, letters, Responsive, TrivonaText } from '../../../ui';

const [SMALL, LARGE] = [Responsive.rf(32), Responsive.rf(56)];

const styles = StyleSheet.create({
  text: letters('Bold', 56, '#000'),
  resting: { color: AppColors.dimGray },
});

const MovingText = Animated.createAnimatedComponent(TrivonaText);

interface StepperPartProps {
  text: string;
  isSelected: boolean;
  /** Undefined if there is no other part to select. */
  onSelect?: () => void;
  style?: StyleProp<TextStyle>;
}

/** The part of a number before or after the point. It is large while the buttons change it. */
export function StepperPart({ text, isSelected, onSelect, style }: StepperPartProps) {
  const [size] = useState(() => new Animated.Value(SMALL));
  useEffect(() => {
    const toValue = isSelected ? LARGE : SMALL;
    const run = Animated.timing(size, { toValue, duration: 300, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [isSelected, size]);
  return (
    <MovingText
      {...(onSelect && { accessibilityRole: 'radio', 'aria-checked': isSelected, onPress: onSelect })}
      style={[styles.text, !isSelected && styles.resting, style, { fontSize: size }]}
    >
      {text}
    </MovingText>
  );
}

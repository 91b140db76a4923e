/*
 * Shows a short text in a green capsule, by giving `GranCapsule` preset colours and letters.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { GranCapsule, letters, Responsive } from '../../ui';

const styles = StyleSheet.create({
  capsule: { marginHorizontal: Responsive.rw(10), backgroundColor: '#00c853' },
  // White would be too faint on this green.
  text: { ...letters('Bold', 17, '#00290f'), textAlign: 'center' },
});

interface PointLabelProps {
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The caller's styles come last in each list, so they override the presets, for example the green
 * background.
 */
export const PointLabel = ({ text = '', containerStyle, textStyle }: PointLabelProps) => (
  <GranCapsule
    text={text}
    containerStyle={[styles.capsule, containerStyle]}
    textStyle={[styles.text, textStyle]}
  />
);

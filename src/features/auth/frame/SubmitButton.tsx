import { StyleSheet } from 'react-native';
import { ActionBtn, Responsive } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  button: { width: '100%', height: Math.max(rh(52), 48), borderRadius: rw(12) },
});

interface SubmitButtonProps {
  text: string;
  /** Replaces the default colour. */
  color?: string;
  onPress: () => void;
}

/** Sends a form. As wide and high as the fields above it. */
export const SubmitButton = ({ text, color, onPress }: SubmitButtonProps) => (
  <ActionBtn
    text={text}
    style={[styles.button, Boolean(color) && { backgroundColor: color }]}
    onPress={onPress}
  />
);

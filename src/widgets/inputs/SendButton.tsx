import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { ActionBtn, AppColors, Responsive } from '../../ui';

const { rh } = Responsive;

const styles = StyleSheet.create({
  // The default height is too low for a thumb on a small phone.
  button: { height: Math.max(rh(54), 46), marginTop: rh(16) },
  off: { backgroundColor: AppColors.gray70 },
});

interface SendButtonProps {
  text?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Below a question: sends the chosen answer. */
export const SendButton = ({ text, disabled, style, onPress }: SendButtonProps) => (
  <ActionBtn
    text={text ?? translate('Chat.buttons.send')}
    disabled={disabled}
    style={[styles.button, disabled && styles.off, style]}
    onPress={onPress}
  />
);

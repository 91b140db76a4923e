import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { ActionBtn, AppColors, Responsive } from '../../ui';

const styles = StyleSheet.create({
  button: { marginTop: Responsive.rh(16) },
  off: { backgroundColor: AppColors.gray70 },
});

interface SendButtonProps {
  disabled?: boolean;
  onPress: () => void;
}

/** Under a question: hands over what was chosen. */
export const SendButton = ({ disabled, onPress }: SendButtonProps) => (
  <ActionBtn
    text={translate('Chat.buttons.send')}
    disabled={disabled}
    style={[styles.button, disabled && styles.off]}
    onPress={onPress}
  />
);

import { StyleSheet } from 'react-native';
import { COLORS } from '../../ui';
import { ActionBtn, type ActionBtnProps } from '../../ui/components/ActionBtn';

const styles = StyleSheet.create({
  btn: { backgroundColor: 'transparent' },
  text: { color: COLORS.primary.orange },
});

/** A button that looks like plain text, for the less important of two choices. */
export const TextBtn = ({ style, textStyle, ...others }: ActionBtnProps) => (
  <ActionBtn {...others} style={[styles.btn, style]} textStyle={[styles.text, textStyle]} />
);

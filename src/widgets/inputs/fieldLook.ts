import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive } from '../../ui';

const { rh, rw } = Responsive;

const frame = {
  borderWidth: 1,
  borderRadius: rw(12),
  borderColor: COLORS.gray.g300,
  backgroundColor: COLORS.primary.white,
} as const;

/** The styles of text fields and of what stands between them. */
export const fieldLook = StyleSheet.create({
  /** A field with its label above. */
  field: { gap: rh(4) },
  label: { ...letters('SemiBold', 14, COLORS.text.t700), textAlign: 'left' },
  frame,
  box: { ...frame, minHeight: 48, paddingHorizontal: rw(14) },
  focused: { borderColor: COLORS.primary.orange },
  // Phone browsers zoom in on a field whose font is smaller than 16.
  text: { ...letters('Regular', 16, COLORS.text.t900), fontSize: 16 },
});

/*
 * Draws a row with a close button, a title that fills the middle, and a save button. It keeps no
 * state: both presses go straight to the caller, who also decides whether saving is possible.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { CloseButton, COLORS, letters, Responsive, TrivonaText, TrivonaView, WindowTitle } from '../../ui';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rw } = Responsive;

/**
 * Both buttons are at least 44 high, the touch target that Apple's guidelines ask for, although
 * the close icon itself is only rw(20).
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  title: { ...letters('Bold', 16, COLORS.text.t900), flex: 1, textAlign: 'center' },
  save: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: rw(18),
    borderRadius: 22,
    backgroundColor: COLORS.primary.orange,
  },
  off: { backgroundColor: COLORS.gray.g300 },
  saveText: letters('Bold', 14, COLORS.primary.white),
});

interface PickerHeaderProps {
  title: string;
  /** False until something has been picked. */
  canSave?: boolean;
  /**
   * Can't be called while canSave is false, as the button is disabled then. Closing the popup
   * after a save is left to the caller.
   */
  onSave: () => void;
  onClose: () => void;
}

/** The header of a popup in which something is picked: a close button, the title, and the save button. */
export const PickerHeader = ({ title, canSave = true, onSave, onClose }: PickerHeaderProps) => (
  <TrivonaView style={styles.header}>
    <CloseButton size={rw(20)} style={styles.close} onPress={onClose} />
    <WindowTitle style={styles.title}>{title}</WindowTitle>
    <FadingButton disabled={!canSave} style={[styles.save, !canSave && styles.off]} onPress={onSave}>
      <TrivonaText style={styles.saveText}>{translate('Profile.NS.popup.buttons.save')}</TrivonaText>
    </FadingButton>
  </TrivonaView>
);

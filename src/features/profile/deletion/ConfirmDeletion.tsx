import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  ActionBtn,
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../ui';

const { rh, rw } = Responsive;
const CIRCLE = rw(72);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(12), padding: rw(24), backgroundColor: COLORS.primary.white },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: COLORS.gray.g100,
  },
  sign: { fontSize: 34, lineHeight: 46 },
  title: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'center' },
  button: { alignSelf: 'stretch', minHeight: 50 },
  confirm: { alignSelf: 'stretch', minHeight: 50, marginTop: rh(8), backgroundColor: COLORS.gray.g100 },
  confirmText: { color: 'black' },
});

interface ConfirmDeletionProps {
  show: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

export const ConfirmDeletion = ({ show, onConfirm, onClose }: ConfirmDeletionProps) => (
  <PopupContainer
    withCorner
    show={show}
    label={translate('profile.deletion.text')}
    maxHeight="85%"
    togglePopup={onClose}
  >
    <TrivonaView style={styles.content}>
      <TrivonaView aria-hidden style={styles.circle}>
        <TrivonaText style={styles.sign}>{'\u26A0\uFE0F'}</TrivonaText>
      </TrivonaView>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('profile.deletion.popup.title.text', true)}
      </TrivonaText>
      <TrivonaText style={styles.text}>{translate('profile.deletion.popup.description.text')}</TrivonaText>
      <ActionBtn
        text={translate('profile.deletion.popup.btn.confirm')}
        style={[styles.confirm]}
        textStyle={styles.confirmText}
        onPress={onConfirm}
      />
      <ActionBtn
        text={translate('profile.deletion.popup.btn.cancel')}
        style={[styles.button]}
        onPress={onClose}
      />
    </TrivonaView>
  </PopupContainer>
);

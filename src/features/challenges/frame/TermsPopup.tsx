/*
 * Shows the terms of a challenge in a titled popup that takes up to 80% of the height. The caller
 * keeps the open state and changes it in `close`.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, PopupContainer, Responsive, TrivonaText } from '../../../ui';

const { rf, rh, rw } = Responsive;

/**
 * The line height uses the font scale `rf`, so that lines keep their distance when the letters
 * grow.
 */
const styles = StyleSheet.create({
  text: {
    ...letters('Regular', 15, COLORS.text.t700),
    lineHeight: rf(26),
    paddingHorizontal: rw(24),
    paddingVertical: rh(20),
    textAlign: 'left',
  },
});

interface TermsPopupProps {
  isOpen: boolean;
  close: () => void;
  text?: string;
}

export const TermsPopup = ({ isOpen, close, text }: TermsPopupProps) => (
  <PopupContainer
    show={isOpen}
    togglePopup={close}
    maxHeight="80%"
    withCloseIcon
    title={translate('terms.and.conditions.text')}
  >
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </PopupContainer>
);

import { PopupContainer } from '../../ui';
import { ConfirmationPopup, type ConfirmationPopupProps } from './ConfirmationPopup';
import { textOf } from './popupText';

interface ConfirmationSheetProps extends ConfirmationPopupProps {
  show?: boolean;
  busy?: boolean;
  isUndisturbed?: boolean;
  /** Called when the user closes the sheet, and for the negative answer unless `onNegative` is given. */
  onClose?: () => void;
}

/** `ConfirmationPopup` in a popup of its own. */
export const ConfirmationSheet = ({
  show,
  busy,
  isUndisturbed,
  onClose,
  ...question
}: ConfirmationSheetProps) => (
  <PopupContainer
    withCorner
    show={show}
    busy={busy}
    isUndisturbed={isUndisturbed}
    maxHeight="85%"
    label={question.title && textOf(question.title, question.isGenderTranslate)}
    togglePopup={onClose}
  >
    <ConfirmationPopup onNegative={onClose} {...question} />
  </PopupContainer>
);

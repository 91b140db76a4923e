import { PopupContainer } from '../../ui';
import { ConfirmationPopup, type ConfirmationPopupProps } from './ConfirmationPopup';
import { textOf } from './popupText';

interface ConfirmationSheetProps extends ConfirmationPopupProps {
  show?: boolean;
  busy?: boolean;
  /** After a touch beside it, a swipe down or the back key; also the negative answer, unless that does more. */
  onClose?: () => void;
}

/** A question in a popup of its own. */
export const ConfirmationSheet = ({ show, busy, onClose, ...question }: ConfirmationSheetProps) => (
  <PopupContainer
    withCorner
    show={show}
    busy={busy}
    maxHeight="85%"
    label={question.title && textOf(question.title, question.isGenderTranslate)}
    togglePopup={onClose}
  >
    <ConfirmationPopup onNegative={onClose} {...question} />
  </PopupContainer>
);

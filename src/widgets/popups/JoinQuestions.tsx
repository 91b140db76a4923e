import { translate } from '../../i18n';
import { PopupContainer } from '../../ui';
import { ConfirmationPopup } from './ConfirmationPopup';

interface JoinQuestionsProps {
  isOpen: boolean;
  close: () => void;
  onStart: () => void;
}

/** A partner's people answer a few questions before they join. */
export const JoinQuestions = ({ isOpen, close, onStart }: JoinQuestionsProps) => (
  <PopupContainer
    withCorner
    show={isOpen}
    label={translate('specialuser.join.challenges.popup', true)}
    togglePopup={close}
  >
    <ConfirmationPopup
      isGenderTranslate
      hideSubTitle
      showNegative={false}
      emoji="💪"
      headerImageColor="rgba(255, 103, 4, .1)"
      title="specialuser.join.challenges.popup"
      positiveText="global.message.start"
      onPositive={onStart}
    />
  </PopupContainer>
);

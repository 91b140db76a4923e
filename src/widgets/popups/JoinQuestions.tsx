import { ConfirmationSheet } from './ConfirmationSheet';

interface JoinQuestionsProps {
  isOpen: boolean;
  close: () => void;
  onStart: () => void;
}

/** Tells a partner's users that they have to answer a few questions before they join a challenge. */
export const JoinQuestions = ({ isOpen, close, onStart }: JoinQuestionsProps) => (
  <ConfirmationSheet
    show={isOpen}
    onClose={close}
    isGenderTranslate
    hideSubTitle
    showNegative={false}
    emoji="💪"
    headerImageColor="rgba(255, 103, 4, .1)"
    title="specialuser.join.challenges.popup"
    positiveText="global.message.start"
    onPositive={onStart}
  />
);

import { translate } from '../../i18n';
import { StickyBottomButton } from '../../ui';
import { useSecondTap } from '../../ui/windows/useSecondTap';

interface NextButtonProps {
  /** Tells this question from the one before, whose button stood here too. */
  question: unknown;
  text?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The way on from a question. A double tap leads on by one: nobody has seen yet what it would pass over. */
export function NextButton({ question, text, disabled, onPress }: NextButtonProps) {
  const isSecondTap = useSecondTap(question);
  return (
    <StickyBottomButton
      text={text ?? translate('QuestionSystem.continueBtn')}
      disabled={disabled}
      onPress={() => isSecondTap() || onPress()}
    />
  );
}

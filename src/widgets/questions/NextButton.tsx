import { translate } from '../../i18n';
import { StickyBottomButton } from '../../ui';
import { useSecondTap } from '../../ui/windows/useSecondTap';

interface NextButtonProps {
  /** The question that is shown. After it changes, the second half of a double tap is ignored. */
  question: unknown;
  text?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The button that leads on from a question. A double tap counts once, so that no question is skipped. */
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

import { translate } from '../../../i18n';
import { failures } from '../../../store/failures';
import { failureWords } from '../../../store/failureWords';
import { ErrorPopup } from '../../../ui';

interface FailurePopupProps {
  failure?: string;
  onPress: () => void;
}

/** Why there is no new program. What the user has chosen stays, to try again. */
export const FailurePopup = ({ failure = failures.general, onPress }: FailurePopupProps) => (
  <ErrorPopup
    errorText={
      failure === failures.noProgram
        ? translate('workout.settings.error.popup.message')
        : failureWords(failure)
    }
    onPress={onPress}
  />
);

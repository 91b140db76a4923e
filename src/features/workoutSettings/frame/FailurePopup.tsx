import { translate } from '../../../i18n';
import { failures } from '../../../store/failures';
import { failureWords } from '../../../store/failureWords';
import { ErrorPopup } from '../../../ui';

interface FailurePopupProps {
  failure?: string;
  onPress: () => void;
}

/** Tells why there is no new program. The user's changes stay for another attempt. */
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

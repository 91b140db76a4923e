import { translate } from '../../../i18n';
import { ErrorPopup } from '../../../ui';

/** The service has no program for the settings. */
export const NoProgramPopup = ({ onPress }: { onPress: () => void }) => (
  <ErrorPopup errorText={translate('workout.settings.error.popup.message')} onPress={onPress} />
);

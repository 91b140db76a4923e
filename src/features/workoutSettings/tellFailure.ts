import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { failureWords } from '../../store/failureWords';
import { State } from '../../store/state';

/** Shows what the store says, or `otherwise`. In a dialog of its own: a load closes the store's own messages. */
export const tellFailure = (otherwise: string): void =>
  services.alert(translate('failure.error'), failureWords(State.getError() || otherwise));

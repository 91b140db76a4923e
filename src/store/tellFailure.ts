import { translate } from '../i18n';
import { services } from '../runtime/services';
import { failures } from './failures';
import { reasonWords } from './failureWords';
import { State } from './state';

/**
 * Shows what the store says, or `otherwise` where it says no more than that something went wrong. In a dialog of its
 * own: a load closes the store's own messages.
 */
export function tellFailure(otherwise: string): void {
  const error = State.getError();
  const reason = error && error !== failures.general ? error : otherwise;
  services.alert(translate('failure.error'), reasonWords(reason));
}

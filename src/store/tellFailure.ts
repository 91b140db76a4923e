import { translate } from '../i18n';
import { services } from '../runtime/services';
import { failures } from './failures';
import { reasonWords } from './failureWords';
import { keepReason } from './noteFailure';
import { State } from './state';
import { rememberUser } from './state/rememberUser';

/** They give no reason. */
const SILENT: string[] = [failures.general, failures.tryAgain];

/**
 * Shows what the store says, or `otherwise` where it says no more than that something went wrong. In a dialog of its
 * own: a load closes the store's own messages. Once told, the reason is none for what fails next.
 */
export function tellFailure(otherwise: string): void {
  const error = State.getError();
  const reason = error && !SILENT.includes(error) ? error : otherwise;
  services.alert(translate('failure.error'), reasonWords(reason));
  if (error) keepReason('');
}

/** For what the user has asked for: resolves whether it worked. If not, its own user hears of it. */
export async function tellIfFailed(work: Promise<boolean>): Promise<boolean> {
  const isSameUser = rememberUser();
  const isDone = await work;
  if (!isDone && isSameUser()) tellFailure(failures.tryAgain);
  return isDone;
}

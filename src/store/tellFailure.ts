import { translate } from '../i18n';
import { services } from '../runtime/services';
import { failures } from './failures';
import { reasonWords } from './failureWords';
import { keepReason } from './noteFailure';
import { State } from './state';
import { rememberUser } from './state/rememberUser';

/** Texts that give no reason. */
const SILENT: string[] = [failures.general, failures.tryAgain];

/**
 * Shows the stored failure, or `otherwise` if that gives no reason. Uses a dialog of its own, because a load closes the
 * store's messages. The stored failure is then cleared, so that it isn't shown for the next one.
 */
export function tellFailure(otherwise: string): void {
  const error = State.getError();
  const reason = error && !SILENT.includes(error) ? error : otherwise;
  services.alert(translate('failure.error'), reasonWords(reason));
  if (error) keepReason('');
}

/** Resolves whether the work succeeded. If not, the user is told, unless somebody else has signed in meanwhile. */
export async function tellIfFailed(work: Promise<boolean>): Promise<boolean> {
  const isSameUser = rememberUser();
  const isDone = await work;
  if (!isDone && isSameUser()) tellFailure(failures.tryAgain);
  return isDone;
}

import { withoutTokens } from '../api/withoutTokens';
import { beforeRestart } from '../platform/beforeRestart';
import { getStartLink } from '../platform/links';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
} from '../store/localStorage';

const KEY = 'TAKEN_START_LINK';

/**
 * The link that started the app, but only once: when the app's code restarts, for example for another language, the
 * phone returns the same link again, and its page would open a second time.
 */
export async function takeStartLink(): Promise<string | undefined> {
  const link = await getStartLink();
  const taken = await getDataFromLocalStorage(KEY).catch(() => null);
  if (taken) await removeDataFromLocalStorage(KEY);
  if (!link) return undefined;
  const mark = withoutTokens(link);
  beforeRestart.add(() => setDataToLocalStorage(KEY, mark));
  return mark === taken ? undefined : link;
}

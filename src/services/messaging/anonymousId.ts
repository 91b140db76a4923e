import { namedId, randomId } from '../../platform/ids';
import { runtime } from '../../runtime/values';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../store/localStorage';
import { getUniqueId } from '../deviceInfo';

const KEY = 'APP_ANONYMOUS_ID';
const NAMESPACE = '8f1c6f0e-5f0b-4c55-9a44-2f6f1d1c7b3a';

/** A page that came over plain http may not compute hashes. */
const make = async (): Promise<string> =>
  namedId(NAMESPACE, (await getUniqueId()) + randomId()).catch(randomId);

async function readOrMake(): Promise<string> {
  const stored = await getDataFromLocalStorage<string>(KEY).catch((error) => {
    // One that can't be read now stays for the next start; the events of this one belong together all the same.
    runtime.anonymousId ||= randomId();
    throw error;
  });
  const id = stored || (await make());
  runtime.anonymousId = id;
  // A full device only means that the next start makes a new one.
  if (!stored) await setDataToLocalStorage(KEY, id).catch(() => undefined);
  return id;
}

let asked: Promise<string> | undefined;

/** The device's own id. It is made once, however many ask for it at the first start. */
export function getAnonymousId(): Promise<string> {
  asked ??= readOrMake().finally(() => {
    asked = undefined;
  });
  return asked;
}

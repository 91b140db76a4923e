import { namedId, randomId } from '../../platform/ids';
import { runtime } from '../../runtime/values';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../store/localStorage';
import { getUniqueId } from '../deviceInfo';

const KEY = 'APP_ANONYMOUS_ID';
const NAMESPACE = '8f1c6f0e-5f0b-4c55-9a44-2f6f1d1c7b3a';

/** Pages served over plain http can't compute hashes. */
const make = async (): Promise<string> =>
  namedId(NAMESPACE, (await getUniqueId()) + randomId()).catch(randomId);

async function readOrMake(): Promise<string> {
  const stored = await getDataFromLocalStorage<string>(KEY).catch((error) => {
    // The stored id stays for the next start. Until then, the events of this run share a temporary one.
    runtime.anonymousId ||= randomId();
    throw error;
  });
  const id = stored || (await make());
  runtime.anonymousId = id;
  // If the phone is full, the next start makes a new one.
  if (!stored) await setDataToLocalStorage(KEY, id).catch(() => undefined);
  return id;
}

let asked: Promise<string> | undefined;

/** The id of this device for analytics. Callers at the first start share one request, so that only one id is made. */
export function getAnonymousId(): Promise<string> {
  asked ??= readOrMake().finally(() => {
    asked = undefined;
  });
  return asked;
}

import { timely } from './timely';

const STORE = 'texts';

let opened: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('trivona', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  }).then(
    (database) => {
      // The browser may end it while the page sleeps. An old page mustn't keep a newer one from changing it.
      database.onclose = database.onversionchange = forget;
      return database;
    },
    (error) => {
      forget();
      throw error;
    },
  );
  return opened;
}

/** The next call opens another one. */
function forget(): void {
  opened?.then(
    (database) => database.close(),
    () => undefined,
  );
  opened = undefined;
}

function transact<Result>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = ask(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
    // The page may be closed before it would end by itself. A read that is told to end gives no long text.
    if (mode === 'readwrite') transaction.commit?.();
  });
}

async function run<Result>(
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  let isOpen = false;
  const answer = open().then((database) => {
    isOpen = true;
    return transact(database, mode, ask);
  });
  try {
    return await timely(answer);
  } catch (error) {
    // A connection that is stuck stays so. One that opens late serves the next call: another would wait behind it.
    if (isOpen) forget();
    throw error;
  }
}

/** The browser's database, which reads and writes beside the page, not in its way. */
export const largeTexts = {
  get: (key: string) => run<string | undefined>('readonly', (store) => store.get(key)),
  set: (key: string, text: string) => run('readwrite', (store) => store.put(text, key)),
  remove: (key: string) => run('readwrite', (store) => store.delete(key)),
};

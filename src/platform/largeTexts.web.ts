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
      // The browser may end it while the page sleeps.
      database.onclose = forget;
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

async function transact<Result>(
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const database = await open();
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = ask(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
    // The page may be closed before it would end by itself. A read that is told to end gives no long text.
    if (mode === 'readwrite') transaction.commit?.();
  });
}

async function run<Result>(...asked: Parameters<typeof transact<Result>>): Promise<Result> {
  try {
    return await timely(transact(...asked));
  } catch (error) {
    // A connection that is stuck stays so.
    forget();
    throw error;
  }
}

/** The browser's database, which reads and writes beside the page, not in its way. */
export const largeTexts = {
  get: (key: string) => run<string | undefined>('readonly', (store) => store.get(key)),
  set: (key: string, text: string) => run('readwrite', (store) => store.put(text, key)),
  remove: (key: string) => run('readwrite', (store) => store.delete(key)),
};

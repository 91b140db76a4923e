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
      // The browser may close the connection while the page is inactive. And an old tab must not keep a newer one from
      // upgrading the database.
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

/** Closes the connection. The next call opens a new one. */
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
    // Commits at once, since the page may be closed before the transaction ends by itself. Not for reads, which would
    // then return no long texts.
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
    // A connection that doesn't answer is replaced. One that is still being opened is kept for the next call, since a
    // new one would have to wait for it.
    if (isOpen) forget();
    throw error;
  }
}

/** Texts in the browser's database, which doesn't block the page. */
export const largeTexts = {
  get: (key: string) => run<string | undefined>('readonly', (store) => store.get(key)),
  set: (key: string, text: string) => run('readwrite', (store) => store.put(text, key)),
  remove: (key: string) => run('readwrite', (store) => store.delete(key)),
};

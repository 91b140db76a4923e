/** Calls back when another page of this browser has written an entry of the key-value store. */
export function onChangeElsewhere(key: string, listener: () => void): void {
  window.addEventListener('storage', (event) => {
    if (event.key === key) listener();
  });
}

/** Of all open pages one does the work at a time. */
export const inTurnOfPages = async <Result>(work: string, task: () => Promise<Result>): Promise<Result> =>
  navigator.locks ? navigator.locks.request(work, task) : task();

/** Of work that may go on several times at once, on one page or on many. */
export const besideOtherPages = async <Result>(work: string, task: () => Promise<Result>): Promise<Result> =>
  navigator.locks ? navigator.locks.request(work, { mode: 'shared' }, task) : task();

let name: string | undefined;

/** Tells this page from the others of the browser, which can ask by it whether this one is still open. */
export function nameOfPage(): string {
  if (!name) {
    name = `page ${Math.random()}`;
    // The browser takes the lock back when the page has gone, however it went.
    navigator.locks?.request(name, () => new Promise(() => undefined)).catch(() => undefined);
  }
  return name;
}

/** What the pages are doing now, by name, and which are open. */
export async function listUnderWay(): Promise<(string | undefined)[]> {
  const { held = [] } = (await navigator.locks?.query()) ?? {};
  return held.map((lock) => lock.name);
}

/** Does nothing while any page is at that work. Nobody who begins with it meanwhile has to wait. */
export async function unlessUnderWay(work: string, task: () => Promise<void>): Promise<void> {
  if (!navigator.locks) return task();
  if ((await listUnderWay()).includes(work)) return;
  await navigator.locks.request(`${work} again`, { ifAvailable: true }, async (lock) => lock && task());
}

export const isOpenElsewhere = async (page?: string): Promise<boolean> =>
  Boolean(page) && page !== name && (await listUnderWay()).includes(page);

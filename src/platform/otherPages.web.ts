/** Calls back when another tab of this browser has changed an entry of the key-value store. */
export function onChangeElsewhere(key: string, listener: () => void): void {
  window.addEventListener('storage', (event) => {
    if (event.key === key) listener();
  });
}

/** Waits until no work of the same name is running in any tab, then runs the task. */
export const inTurnOfPages = async <Result>(work: string, task: () => Promise<Result>): Promise<Result> =>
  navigator.locks ? navigator.locks.request(work, task) : task();

/**
 * Runs a task that may run several times at once, in one tab or in many. `listUnderWay` names it as long as it runs.
 */
export const besideOtherPages = async <Result>(work: string, task: () => Promise<Result>): Promise<Result> =>
  navigator.locks ? navigator.locks.request(work, { mode: 'shared' }, task) : task();

let name: string | undefined;

/** A name for this tab, by which other tabs can check whether it is still open. */
export function nameOfPage(): string {
  if (!name) {
    name = `page ${Math.random()}`;
    // The browser releases this lock when the tab is closed, even after a crash.
    navigator.locks?.request(name, () => new Promise(() => undefined)).catch(() => undefined);
  }
  return name;
}

/** The names of the work that all tabs are doing now, and of the open tabs. */
export async function listUnderWay(): Promise<(string | undefined)[]> {
  const { held = [] } = (await navigator.locks?.query()) ?? {};
  return held.map((lock) => lock.name);
}

/**
 * Runs a task unless a tab is doing work of the same name. The lock has another name, so that nobody who starts such
 * work meanwhile has to wait.
 */
export async function unlessUnderWay(work: string, task: () => Promise<void>): Promise<void> {
  if (!navigator.locks) return task();
  if ((await listUnderWay()).includes(work)) return;
  await navigator.locks.request(`${work} again`, { ifAvailable: true }, async (lock) => lock && task());
}

export const isOpenElsewhere = async (page?: string): Promise<boolean> =>
  Boolean(page) && page !== name && (await listUnderWay()).includes(page);

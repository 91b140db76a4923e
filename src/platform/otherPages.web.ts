/** Calls back when another page of this browser has written an entry of the key-value store. */
export function onChangeElsewhere(key: string, listener: () => void): void {
  window.addEventListener('storage', (event) => {
    if (event.key === key) listener();
  });
}

/** Of all open pages one does the work at a time. */
export const inTurnOfPages = async <Result>(work: string, task: () => Promise<Result>): Promise<Result> =>
  navigator.locks ? navigator.locks.request(work, task) : task();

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

export async function isOpenElsewhere(page?: string): Promise<boolean> {
  if (!page || page === name) return false;
  const { held = [] } = (await navigator.locks?.query()) ?? {};
  return held.some((lock) => lock.name === page);
}

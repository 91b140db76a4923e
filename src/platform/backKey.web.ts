/**
 * In a browser, the back button and Escape act as the back key. The app adds entries with the same address to the
 * page's history, and a step back through them counts as a press.
 */
const listeners: (() => boolean)[] = [];

/**
 * How many history entries to have in reserve. Browsers skip entries that were added without a touch of the user, so
 * each touch adds the missing ones.
 */
const RESERVE = 6;

interface Entry {
  backKey?: number;
}

const stepOf = (entry: unknown): number => (entry as Entry | null)?.backKey ?? 0;

/** How many steps back lead to the app's first history entry. */
let step = stepOf(window.history.state);

function fillUp(): void {
  while (step < RESERVE) window.history.pushState({ backKey: ++step } satisfies Entry, '');
}

const press = (): boolean => [...listeners].reverse().some((listener) => listener());

window.addEventListener('popstate', ({ state }) => {
  const isBack = stepOf(state) < step;
  step = stepOf(state);
  if (isBack && !press()) window.history.go(-step - 1);
});
// In the capture phase, since text fields stop key events.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing && press()) event.preventDefault();
  },
  { capture: true },
);
for (const touch of ['pointerup', 'keyup']) window.addEventListener(touch, fillUp, { capture: true });

/** See `backKey.ts`. */
export function onBackKey(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}

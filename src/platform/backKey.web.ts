/**
 * A browser's back button and Escape are the back key. The address stays as it is: the app puts entries of the
 * same address into the page's history, and a step back through them is a press.
 */
const listeners: (() => boolean)[] = [];

/** Browsers pass over an entry that came without a touch of the user, so each touch fills up a small reserve. */
const RESERVE = 6;

interface Entry {
  backKey?: number;
}

const stepOf = (entry: unknown): number => (entry as Entry | null)?.backKey ?? 0;

/** How many entries lie between this one and the page before the app. */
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
// On the way down: text fields let no key out again.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing && press()) event.preventDefault();
  },
  { capture: true },
);
for (const touch of ['pointerup', 'keyup']) window.addEventListener(touch, fillUp, { capture: true });

/** Listens to the back key: see the other file of this name. */
export function onBackKey(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}

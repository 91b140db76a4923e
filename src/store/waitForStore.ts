import { root } from './root';

/** What to do about an outcome; falsy while there is none. */
export type Outcome = (() => void) | false | undefined;

/**
 * Calls `look` after each action until it finds an outcome, and acts on it once:
 *
 *     const end = waitForStore(() => State.IsLoggedIn() && (() => navigation.navigate('Tabbed')));
 *
 * The returned function ends the wait, for example when a screen closes.
 */
export function waitForStore(look: () => Outcome): () => void {
  let isOver = false;
  const unsubscribe = root.subscribe(() => {
    // When a listener dispatches, the store also calls listeners that have just unsubscribed.
    if (isOver) return;
    const act = look();
    if (!act) return;
    // Before it acts: its own actions would find the same outcome again.
    end();
    act();
  });
  function end(): void {
    isOver = true;
    unsubscribe();
  }
  return end;
}

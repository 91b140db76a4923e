import { useState } from 'react';
import { loadedSubs, resetSubMatchAndChangeStatus } from '../../../store/actions';
import { loadAtLast } from '../../../store/loadAtLast';
import { root } from '../../../store/root';
import { rememberUser } from '../../../store/state/rememberUser';
import { tellFailure } from '../../../store/tellFailure';
import type { Rebuild } from './rebuild';

interface Outcomes {
  /** Called when the service has rebuilt the program, before it is loaded. */
  onAccepted?: () => void;
  onLoaded: () => void;
}

/**
 * Has the program rebuilt and loads it. Only the screen in front reacts, because these screens lie above one another.
 */
export function useRebuild(navigation: { isFocused(): boolean }) {
  const [isRebuilding, setRebuilding] = useState(false);
  const [failure, setFailure] = useState<string>();

  async function follow({ ask, load }: Rebuild, { onAccepted, onLoaded }: Outcomes): Promise<void> {
    const isSameUser = rememberUser();
    setRebuilding(true);
    root.dispatch(loadedSubs(false));
    const reason = await ask();
    if (!isSameUser()) return;
    if (reason) {
      setRebuilding(false);
      if (navigation.isFocused()) setFailure(reason);
      else tellFailure(reason);
      return;
    }
    root.dispatch(resetSubMatchAndChangeStatus());
    if (navigation.isFocused()) onAccepted?.();
    const isLoaded = await loadAtLast(load, isSameUser);
    setRebuilding(false);
    if (isLoaded && navigation.isFocused()) onLoaded();
  }
  return { isRebuilding, follow, failure, endFailure: () => setFailure(undefined) };
}

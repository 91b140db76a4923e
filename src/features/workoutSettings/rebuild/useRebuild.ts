import { useEffect, useRef, useState } from 'react';
import { loadedSubs, resetSubMatchAndChangeStatus } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { waitForStore } from '../../../store/waitForStore';
import { tellFailure } from '../tellFailure';

/** Tells once whether the program that the service has just rebuilt is here. */
function whenLoaded(act: (isLoaded: boolean) => void): () => void {
  let hasBegun = Boolean(State.getBusy2());
  return waitForStore(() => {
    if (State.getSubsState().loadedSub) return () => act(true);
    const isLoading = Boolean(State.getBusy2());
    hasBegun ||= isLoading;
    return hasBegun && !isLoading && (() => act(false));
  });
}

interface Outcomes {
  /** The service has a program for the settings, which now loads. */
  onAccepted?: () => void;
  /** It has none, and everything is as it was. */
  onRefused: () => void;
  onLoaded?: () => void;
}

/**
 * Follows a rebuild of the program from its request to the loaded program. Only the screen in front reacts: these
 * screens lie above one another.
 */
export function useRebuild(navigation: { isFocused(): boolean }) {
  const [isRebuilding, setRebuilding] = useState(false);
  const end = useRef<() => void>(undefined);
  useEffect(() => () => end.current?.(), []);

  async function follow(rebuild: () => Promise<boolean>, outcomes: Outcomes): Promise<void> {
    const isInFront = () => navigation.isFocused();
    setRebuilding(true);
    if (outcomes.onLoaded) root.dispatch(loadedSubs(false));
    if (!(await rebuild())) {
      setRebuilding(false);
      if (isInFront()) outcomes.onRefused();
      else tellFailure(failures.noProgram);
      return;
    }
    end.current = whenLoaded((isLoaded) => {
      setRebuilding(false);
      // Nothing else would tell why the old program still shows.
      if (!isLoaded) tellFailure(failures.noConnection);
      else if (isInFront()) outcomes.onLoaded?.();
    });
    if (isInFront()) outcomes.onAccepted?.();
    root.dispatch(resetSubMatchAndChangeStatus());
  }
  return { isRebuilding, follow };
}

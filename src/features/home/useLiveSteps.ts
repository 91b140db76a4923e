import { useSyncExternalStore } from 'react';
import { useHome } from './home';
import type { StepsNow } from './liveSteps';

/** Draws its caller anew, and nothing else, with each new count. */
export function useLiveSteps(): StepsNow {
  const { liveSteps } = useHome();
  return useSyncExternalStore(liveSteps.subscribe, liveSteps.now);
}

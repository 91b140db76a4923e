import { useEffect, useState } from 'react';
import type { Drawing } from './drawings';

type Drawings = Record<string, Drawing>;

const RETRY_MS = 3000;

let drawings: Drawings | undefined;
let loading: Promise<void> | undefined;

/** Goes on until it has them: an icon can't offer to try again, as a screen does. */
async function load(): Promise<void> {
  while (!drawings) {
    try {
      drawings = (await import('../../../../assets/icons/others.json')).default;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
}

/** The drawings that the first screens do without: they come with the first icon that needs one. */
export function useOtherDrawings(isNeeded: boolean): Drawings | undefined {
  const [, setLoaded] = useState(Boolean(drawings));
  useEffect(() => {
    if (!isNeeded || drawings) return;
    let isMounted = true;
    loading ??= load();
    loading.then(() => isMounted && setLoaded(true));
    return () => {
      isMounted = false;
    };
  }, [isNeeded]);
  return drawings;
}

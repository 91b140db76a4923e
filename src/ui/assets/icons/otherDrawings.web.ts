import { useEffect, useState } from 'react';
import type { Drawing } from './drawings';

type Drawings = Record<string, Drawing>;

let drawings: Drawings | undefined;
let loading: Promise<Drawings> | undefined;

async function load(): Promise<Drawings> {
  const { default: others } = await import('../../../../assets/icons/others.json');
  drawings = others;
  return others;
}

/** The drawings that the first screens do without: they come with the first icon that needs one. */
export function useOtherDrawings(isNeeded: boolean): Drawings | undefined {
  const [, setLoaded] = useState(Boolean(drawings));
  useEffect(() => {
    if (!isNeeded || drawings) return;
    let isMounted = true;
    loading ??= load();
    loading.then(
      () => isMounted && setLoaded(true),
      // The next icon tries again.
      () => {
        loading = undefined;
      },
    );
    return () => {
      isMounted = false;
    };
  }, [isNeeded]);
  return drawings;
}

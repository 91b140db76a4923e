import { useEffect, useState } from 'react';
import { loadPicture } from '../../ui/components/loadPicture';

/** The server writes "null" for the name of a file that it doesn't have. */
export const addressOf = (src?: string | null): string => (!src || src.includes('/null') ? '' : src);

/** Means the built-in picture: nothing is loaded. */
const BUILT_IN = 'default';

/** Loads a picture. Undefined until that is done; without `uri` if there is no picture. */
export function useLoadedPicture(address: string): { uri?: string } | undefined {
  const [loaded, setLoaded] = useState<{ address: string; uri?: string }>();
  const isRemote = Boolean(address) && address !== BUILT_IN;
  useEffect(() => {
    let isCurrent = true;
    const show = (uri?: string) => isCurrent && setLoaded({ address, uri });
    if (isRemote) loadPicture(address).then(show, () => show());
    return () => {
      isCurrent = false;
    };
  }, [address, isRemote]);
  if (!isRemote) return {};
  return loaded?.address === address ? loaded : undefined;
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { getProgressImageWithID } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useRefetch } from '../tab/RefetchContext';

/**
 * The pictures of the user's photos by their codes; undefined until the first load has ended, empty where
 * the service has none any more. A picture never changes, so that a reload only fetches what is missing.
 */
export function usePictures() {
  const [pictures, setPictures] = useState<Record<string, string>>();
  const known = useRef<Record<string, string>>({});
  const newest = useRef(0);

  const load = useCallback(async () => {
    newest.current++;
    const turn = newest.current;
    for (const { code } of State.getUserProgressImages()) {
      if (code in known.current) continue;
      const picture = await root.dispatch(getProgressImageWithID(code));
      if (picture !== undefined) known.current[code] = picture;
      if (turn !== newest.current) return;
    }
    setPictures({ ...known.current });
  }, []);
  useEffect(() => {
    void load();
    return () => {
      newest.current++;
    };
  }, [load]);
  useRefetch(load);

  return {
    pictures,
    /** The picture of a photo that was uploaded from here. */
    keep: (code: string, picture: string) => {
      known.current[code] = picture;
      setPictures({ ...known.current });
    },
  };
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { getProgressImageWithID } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useRefetch } from '../tab/RefetchContext';

/**
 * The pictures of the user's photos, by code. Undefined until the first load has ended; "" if the service no longer has
 * the picture. Pictures never change, so a reload only fetches the missing ones.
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
    /** Adds the picture of a photo that was uploaded here, so that it isn't loaded. */
    keep: (code: string, picture: string) => {
      known.current[code] = picture;
      setPictures({ ...known.current });
    },
  };
}

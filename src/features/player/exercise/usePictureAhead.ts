import { useEffect } from 'react';
import { loadPicture } from '../../../ui/components/loadPicture';
import { usePlayer, usePlayerObject } from '../PlayerContext';

/** Brings the picture of the next exercise while this one is done: on a bad line it would come too late. */
export function usePictureAhead(): void {
  const { getSpecificModel } = usePlayerObject();
  const next = usePlayer(({ plan, index }) => plan.findIndex((step, at) => at > index && !step.is_rest));
  useEffect(() => {
    const picture = next > 0 && getSpecificModel(next).element?.image;
    // Without it the exercise asks again.
    if (picture) loadPicture(picture).catch(() => undefined);
  }, [next, getSpecificModel]);
}

import { useEffect } from 'react';
import { loadPicture } from '../../../ui/components/loadPicture';
import { usePlayer, usePlayerObject } from '../PlayerContext';

/** Loads the picture of the next exercise in advance: on a bad connection it would come too late. */
export function usePictureAhead(): void {
  const { getSpecificModel } = usePlayerObject();
  const next = usePlayer(({ plan, index }) => plan.findIndex((step, at) => at > index && !step.is_rest));
  useEffect(() => {
    const picture = next > 0 && getSpecificModel(next).element?.image;
    // After a failure, the picture is loaded when the exercise shows.
    if (picture) loadPicture(picture).catch(() => undefined);
  }, [next, getSpecificModel]);
}

import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { captureView, prepareCapture } from '../../platform/capture';
import { sharePicture } from '../../platform/sharePicture';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { tellIfFailed } from '../../store/tellFailure';
import { Responsive } from '../../ui';
import { addToActiveChallenges } from './challengePhoto';

/** Of the picture. */
const WIDTH = Responsive.rw(230);

/**
 * Turns a part of a celebration into a picture, for other apps or for the challenges that the user takes part in.
 * While `capturing` says so, everything that doesn't belong into it has to be away; `delay` is how long that takes.
 */
export function usePictureShare(delay: number) {
  const picture = useRef<View>(null);
  const [capturing, setCapturing] = useState<'share' | 'post'>();
  const [isPosted, setPosted] = useState(false);
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    // The controls are away for as long as it takes to get the picture.
    prepareCapture();
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function take(purpose: 'share' | 'post', use: (data: string) => Promise<unknown>): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    setCapturing(purpose);
    try {
      await new Promise((resolve) => setTimeout(resolve, delay));
      if (!isOpen.current) return;
      await use(await captureView(picture, WIDTH));
    } catch (error) {
      // There is no picture, or nobody took it: the user can try again.
      services.SentryManager.logError(error);
      // A browser may lack the code that draws it.
      if (isOpen.current) State.checkForNetwork();
    } finally {
      isBusy.current = false;
      setCapturing(undefined);
    }
  }

  return {
    picture,
    capturing,
    isPosted,
    endPosted: () => setPosted(false),
    share: () => take('share', sharePicture),
    post: () =>
      take('post', (image) => {
        setCapturing(undefined);
        return tellIfFailed(addToActiveChallenges({ image }, () => setPosted(true)));
      }),
  };
}

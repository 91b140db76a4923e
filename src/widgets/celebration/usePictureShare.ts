import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { captureView, prepareCapture } from '../../platform/capture';
import { sharePicture } from '../../platform/sharePicture';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { tellIfFailed } from '../../store/tellFailure';
import { Responsive } from '../../ui';
import { addToActiveChallenges } from './challengePhoto';

/** The width of the picture. */
const WIDTH = Responsive.rw(230);

/**
 * Turns a part of a celebration into a picture, to share it with other apps or post it in the user's challenges. While
 * `capturing` is set, the caller hides everything that doesn't belong in the picture. `delay`: the milliseconds that
 * this takes.
 */
export function usePictureShare(delay: number) {
  const picture = useRef<View>(null);
  const [capturing, setCapturing] = useState<'share' | 'post'>();
  const [isPosted, setPosted] = useState(false);
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    // Loads the code for pictures ahead, so that the controls are only hidden for as long as it takes to draw one.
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
      // The picture couldn't be taken or shared. The user can try again.
      services.SentryManager.logError(error);
      // In a browser, the code for pictures has to be loaded first, which fails without a connection.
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

import { useEffect, useRef, useState } from 'react';
import type { Picture } from '../../platform/drawPicture';
import { services } from '../../runtime/services';
import { progressImages } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { ImagePermissionModalHandle } from '../pictures';
import { progressImageOptions } from '../pictures';

/** Milliseconds until a chosen photo is shown, if there was none before. Later changes show at once. */
const CHANGE_DELAY = 100;
const FROM = { from: 'workout' };

/** The user's own photo in a celebration, which members can add to their progress photos. */
export function usePhoto() {
  const chooser = useRef<ImagePermissionModalHandle>(null);
  /** A JPEG in Base64. */
  const [photo, setPhoto] = useState<string>();
  const [isShown, setShown] = useState(false);
  const [upload, setUpload] = useState<'started' | 'done'>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const change = (data?: string) => {
    setPhoto(data);
    clearTimeout(timer.current);
    timer.current = setTimeout(setShown, CHANGE_DELAY, data !== undefined);
  };

  async function addToProgress(): Promise<void> {
    if (upload) return;
    services.FacebookManager.event('addtomyprogress');
    setUpload('started');
    const data = photo ?? (await import('../../../assets/images/celebrationPhoto.json')).default.png;
    // The service expects this form. It isn't a valid data address, so a picture can't be shown from it.
    const address = `data:png;base64,${data}`;
    const weight = State.getUserWeight() || undefined;
    const request = progressImages(address, weight, 'workout');
    // False also if the photo was uploaded, but not added to the user's list: then it is lost.
    if (!(await root.dispatch(request))) return;
    services.FacebookManager.event('Uploadphoto', FROM);
    setUpload('done');
  }

  return {
    chooser,
    source: isShown && photo ? { uri: `data:image/jpeg;base64,${photo}` } : undefined,
    upload,
    addToProgress,
    choose: () => {
      chooser.current?.setOptions(progressImageOptions);
      chooser.current?.togglePopup();
    },
    select: ({ data }: Picture) => change(data),
    remove: () => {
      services.FacebookManager.event('Deletephoto', FROM);
      change();
    },
  };
}

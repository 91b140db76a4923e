import { useEffect, useRef, useState } from 'react';
import type { Picture } from '../../platform/drawPicture';
import { services } from '../../runtime/services';
import { progressImages } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { ImagePermissionModalHandle } from '../pictures';
import { progressImageOptions } from '../pictures';

/** Until the picture behind the texts has been drawn. */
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
    // The service keeps photos in this form, which is not what a picture can be shown from.
    const address = `data:png;base64,${data}`;
    const weight = State.getUserWeight() || undefined;
    const request = progressImages(address, weight, 'workout');
    // A photo that no list names is lost.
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

/*
 * Holds the state behind the photo tab's dialogs and turns presses into calls on the list from
 * `usePhotos`. A new picture goes from the chooser through `takePicture` and a delay into `asked`,
 * which feeds the weight sheet; editing fills `asked` straight from a photo of the timeline.
 * Saving then branches on the code: with one, the weight is changed, without one, the photo is
 * uploaded. Deletion has its own state, `toDelete`, and successes are reported to the screen
 * through the setters in `tab`.
 */
import { useEffect, useRef, useState } from 'react';
import { sharePicture } from '../../../platform/sharePicture';
import { useWindowSize } from '../../../platform/window';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  type ImagePermissionModalHandle,
  type Picture,
  progressImageOptions,
} from '../../../widgets/pictures';
import type { TabProps } from '../tab/tabs';
import { LEAST_HEIGHT } from './Photo';
import type { PhotoAction } from './PhotoMenu';
import { photoWeight } from './photoWeight';
import { type ShownPhoto, usePhotos } from './usePhotos';

/** Milliseconds until the picture chooser has closed. */
const SHEET_DELAY = 1000;

/** What the sheet asks the weight for: a new photo, or one of the timeline. */
interface Asked {
  image: string;
  code?: string;
  weight: string;
}

const storedWeight = () => String(State.getUserWeight() || '');

/** Everything that the photo tab does besides showing photos: adding, sharing, changing the weight, deleting. */
export function usePhotoTab(tab: TabProps) {
  // Rounded up, so that the last row fills the window even when cut off. With a window 800 high
  // and a least height of 300, ceil(2.67) gives 3 photos per screenful, so two screenfuls ask for
  // 6.
  const count = tab.screenfuls * Math.ceil(useWindowSize().height / LEAST_HEIGHT);
  const { photos, add, changeWeight, remove, ...list } = usePhotos(count);
  const chooser = useRef<ImagePermissionModalHandle>(null);
  /** The weight that was last typed for a new photo. Proposed for the next one. */
  const [typed, setTyped] = useState<string>();
  const [asked, setAsked] = useState<Asked>();
  const [openMenu, setOpenMenu] = useState<string>();
  const [toDelete, setToDelete] = useState<string>();
  const [isDeleting, setDeleting] = useState(false);
  const [isSharing, setSharing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { onPressSelectPhotoRef } = tab;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as long as the tab is open
  useEffect(() => {
    onPressSelectPhotoRef(() => {
      if (!State.checkForNetwork()) return;
      chooser.current?.setOptions(progressImageOptions);
      chooser.current?.togglePopup();
    });
    return () => {
      onPressSelectPhotoRef(undefined);
      clearTimeout(timer.current);
    };
  }, []);

  async function save(): Promise<void> {
    if (!asked) return;
    const { image, code, weight } = asked;
    services.FacebookManager.event('setWeight');
    // Closes the sheet before the upload is awaited. The values were copied out of `asked` above,
    // so clearing it doesn't lose them.
    setAsked(undefined);
    if (code) {
      changeWeight(code, weight);
      return;
    }
    if (await add(image, weight)) tab.setProgressImageSuccess(true);
  }

  async function share({ image }: ShownPhoto): Promise<void> {
    setSharing(true);
    services.FacebookManager.event('shareprogress', { from: 'progress' });
    // Cuts the data URL down to its base64 part: "data:image/JPEG;base64,abc" becomes "abc".
    // Without a comma, indexOf gives -1 and the whole string is kept. A failure is logged here, so
    // the busy state below still ends.
    await sharePicture(image.slice(image.indexOf(',') + 1)).catch(services.SentryManager.logError);
    setSharing(false);
  }

  function choose(photo: ShownPhoto, action: PhotoAction): void {
    setOpenMenu(undefined);
    if (!State.checkForNetwork()) return;
    if (action === 'share') void share(photo);
    if (action === 'delete') setToDelete(photo.code);
    if (action === 'edit') {
      services.FacebookManager.event('editImage');
      setAsked({ ...photo, weight: String(photoWeight(photo.weight) ?? '') });
    }
  }

  const closeDelete = () => {
    setToDelete(undefined);
    // Cancelling and confirming both pass here, so afterwards the next new photo is offered the
    // stored weight again.
    setTyped(undefined);
  };

  async function confirmDelete(): Promise<void> {
    if (!toDelete || isDeleting) return;
    services.FacebookManager.event('Deletephoto', { from: 'progress' });
    setDeleting(true);
    const isGone = await remove(toDelete);
    setDeleting(false);
    closeDelete();
    if (isGone) tab.setProgressImageDeleted(true);
  }

  return {
    ...list,
    photos,
    chooser,
    takePicture: ({ data }: Picture) => {
      const image = `data:image/JPEG;base64,${data}`;
      // The timer is kept in a ref so that leaving the tab can cancel it. An emptied field counts
      // as typed, because `??` only falls back on undefined.
      timer.current = setTimeout(() => setAsked({ image, weight: typed ?? storedWeight() }), SHEET_DELAY);
    },
    sheet: {
      image: asked?.image,
      isNew: !asked?.code,
      weight: asked?.weight ?? '',
      setWeight: (weight: string) => {
        setAsked((now) => now && { ...now, weight });
        if (!asked?.code) setTyped(weight);
      },
      save,
      close: () => setAsked(undefined),
    },
    isSharing,
    openMenu,
    setOpenMenu,
    choose,
    deletion: {
      isAsked: toDelete !== undefined,
      isBusy: isDeleting,
      confirm: confirmDelete,
      close: closeDelete,
    },
  };
}

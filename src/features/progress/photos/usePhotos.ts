import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ProgressImage } from '../../../api/records';
import { newestFirst, photoCardKey } from '../../../helpers/progressPhotos';
import { services } from '../../../runtime/services';
import {
  deleteProgressImageWithID,
  filterProgressImages,
  progressImages,
  updateUserInfo_async,
} from '../../../store/actions';
import { refreshPhotos } from '../../../store/actions/progressPhotos';
import { setDataToLocalStorage } from '../../../store/localStorage';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { rememberUser } from '../../../store/state/rememberUser';
import type { RootState } from '../../../store/types';
import { usePictures } from './usePictures';

/** A photo of the timeline. While it is being uploaded, its code is "". */
export interface ShownPhoto extends ProgressImage {
  /** A data URL. */
  image: string;
}

const WEEKLY = 'progress';

/** Changes the stored list. It has all photos of the user, also those whose picture couldn't be loaded. */
async function save(change: (photos: ProgressImage[]) => ProgressImage[]): Promise<boolean> {
  const isSameUser = rememberUser();
  root.dispatch(filterProgressImages(change(State.getUserProgressImages())));
  await root.dispatch(refreshPhotos());
  if (!isSameUser()) return false;
  const list = newestFirst(change(State.getUserProgressImages())).map(
    ({ date, weight, code, postpoint = WEEKLY }) => ({
      date,
      weight,
      code,
      postpoint,
    }),
  );
  root.dispatch(filterProgressImages(list));
  return root.dispatch(updateUserInfo_async({ progressImages: list }));
}

/** The user's photos, newest first, and what can be done with them. */
export function usePhotos() {
  useSelector(({ appState }: RootState) => appState.progressImages ?? appState.user?.info?.progressImages);
  const { pictures, keep } = usePictures();
  const [uploads, setUploads] = useState<ShownPhoto[]>([]);

  const stored = State.getUserProgressImages();
  const shown = stored.flatMap((photo) => {
    const image = pictures?.[photo.code];
    return image ? [{ ...photo, postpoint: photo.postpoint ?? WEEKLY, image }] : [];
  });

  /** Resolves with true if the photo was saved. Otherwise the user has been told. */
  async function add(image: string, weight: string): Promise<boolean> {
    const date = new Date().toISOString();
    const upload: ShownPhoto = { code: '', date, weight, postpoint: WEEKLY, image };
    const from = State.getUserProgressImages().length ? 'progress' : 'firsttime';
    setUploads((others) => [upload, ...others]);
    services.FacebookManager.event('Uploadphoto', { type: 'Goaltracking', from });
    const done = () => {
      keep(State.getUserProgressImages()[0].code, image);
      setUploads((others) => others.filter((one) => one !== upload));
    };
    const isSaved = await root.dispatch(progressImages(image, weight, WEEKLY, done));
    setUploads((others) => others.filter((one) => one !== upload));
    // The home screen shows its thanks again after each photo.
    if (isSaved) setDataToLocalStorage(photoCardKey('success'), false).catch(() => undefined);
    return isSaved;
  }

  const changeWeight = (code: string, weight: string) =>
    void save((photos) => photos.map((photo) => (photo.code === code ? { ...photo, weight } : photo)));

  /** Resolves with true if the photo was deleted. Otherwise the user has been told. */
  async function remove(code: string): Promise<boolean> {
    if (!(await root.dispatch(deleteProgressImageWithID(code)))) return false;
    return save((photos) => photos.filter((photo) => photo.code !== code));
  }

  return {
    photos: [...uploads, ...newestFirst(shown)],
    isEmpty: stored.every(({ code }) => pictures?.[code] === '') && !uploads.length,
    isLoading: stored.length > 0 && !pictures,
    add,
    changeWeight,
    remove,
  };
}

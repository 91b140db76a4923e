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
import { getProgressImageWithID, refreshPhotos } from '../../../store/actions/progressPhotos';
import { setDataToLocalStorage } from '../../../store/localStorage';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { rememberUser } from '../../../store/state/rememberUser';
import type { RootState } from '../../../store/types';
import { useRefetch } from '../tab/RefetchContext';

/** A photo of the timeline. While it is being uploaded, its code is "". */
export interface ShownPhoto extends ProgressImage {
  /** A data URL. */
  image: string;
}

/** A photo of the timeline whose picture has yet to be loaded. */
export interface ComingPhoto extends ProgressImage {
  image?: undefined;
}

const WEEKLY = 'progress';
const NONE: string[] = [];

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

/** The user's newest photos, at most `count` besides those being uploaded, and what can be done with them. */
export function usePhotos(count: number) {
  useSelector(({ appState }: RootState) => appState.progressImages ?? appState.user?.info?.progressImages);
  const pictures = useSelector(({ appState }: RootState) => appState.progressPictures);
  const [uploads, setUploads] = useState<ShownPhoto[]>([]);
  /** The codes of photos whose picture couldn't be loaded. They are left out until the next refresh. */
  const [failed, setFailed] = useState(NONE);
  useRefetch(() => setFailed(NONE));

  const existing = State.getUserProgressImages().filter(({ code }) => pictures?.[code] !== '');
  const all = newestFirst(existing.filter(({ code }) => !failed.includes(code)));
  const shown = all.slice(0, count).map((photo): ShownPhoto | ComingPhoto => {
    const { postpoint = WEEKLY } = photo;
    return { ...photo, postpoint, image: pictures?.[photo.code] };
  });

  async function load(code: string): Promise<void> {
    const picture = await root.dispatch(getProgressImageWithID(code));
    if (picture === undefined) setFailed((others) => [...others, code]);
  }

  /** Resolves with true if the photo was saved. Otherwise the user has been told. */
  async function add(image: string, weight: string): Promise<boolean> {
    const date = new Date().toISOString();
    const upload: ShownPhoto = { code: '', date, weight, postpoint: WEEKLY, image };
    const from = State.getUserProgressImages().length ? 'progress' : 'firsttime';
    setUploads((others) => [upload, ...others]);
    services.FacebookManager.event('Uploadphoto', { type: 'Goaltracking', from });
    const end = () => setUploads((others) => others.filter((one) => one !== upload));
    const isSaved = await root.dispatch(progressImages(image, weight, WEEKLY, end));
    end();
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
    photos: [...uploads, ...shown],
    hasMore: all.length > count,
    isEmpty: !existing.length && !uploads.length,
    load,
    add,
    changeWeight,
    remove,
  };
}

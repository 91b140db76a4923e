import { useEffect, useRef, useState } from 'react';
import type { ImageRequireSource } from 'react-native';
import { Dict } from '../../i18n';
import type { PictureSource } from '../wrappers/TrivonaImage';
import { loadPicture } from './loadPicture';
import { type AnyPicture, type ReducedPicture, reducePicture } from './pictureSource';

interface Settings {
  standIn: ImageRequireSource;
  withoutCaching: boolean;
  withoutDefault: boolean;
}

/** The picture, if it can be drawn without a download. */
function drawnAtOnce(reduced: ReducedPicture, { withoutCaching }: Settings): PictureSource | undefined {
  if (!reduced) return {};
  if ('picture' in reduced) return reduced.picture as PictureSource;
  return withoutCaching ? { uri: Dict.Image(reduced.address) } : undefined;
}

const idOf = (reduced: ReducedPicture) =>
  reduced && ('picture' in reduced ? reduced.picture : reduced.address);

/**
 * The picture to draw for a source, undefined while there is none. Until the first picture has loaded, other sources
 * are ignored; later, the old picture stays until the new one is ready. `turn` changes with each picture.
 */
export function useCachedPicture(source: AnyPicture | undefined, given: Settings) {
  const [settings] = useState(given);
  const reduced = reducePicture(source, settings.standIn);
  const id = idOf(reduced);
  const [shown, setShown] = useState(() => {
    const picture = drawnAtOnce(reduced, settings);
    const waiting = settings.withoutDefault ? undefined : (settings.standIn as PictureSource);
    return { picture: picture ?? waiting, isLoaded: picture !== undefined, turn: 0 };
  });
  const latest = useRef({ id, reduced });
  latest.current = { id, reduced };
  /** The picture that is shown or being loaded. */
  const target = useRef<{ id: typeof id; isLoaded: boolean } | undefined>(
    shown.isLoaded ? { id, isLoaded: true } : undefined,
  );

  useEffect(() => {
    const before = target.current;
    if (before && (!before.isLoaded || before.id === id)) return;
    const own = { id, isLoaded: before !== undefined };
    target.current = own;
    const show = (picture: PictureSource) => {
      // Another source has been set meanwhile.
      if (target.current !== own) return;
      // A source that was set while the first picture was loading isn't loaded any more.
      if (!own.isLoaded) target.current = { id: latest.current.id, isLoaded: true };
      setShown(({ turn }) => ({ picture, isLoaded: true, turn: turn + 1 }));
    };
    const { reduced: wanted } = latest.current;
    const picture = drawnAtOnce(wanted, settings);
    if (picture !== undefined) {
      show(picture);
      return;
    }
    const showStandIn = () => {
      if (own.isLoaded || !settings.withoutDefault) show(settings.standIn as PictureSource);
    };
    loadPicture((wanted as { address: string }).address).then(
      (uri) => (uri ? show({ uri }) : showStandIn()),
      showStandIn,
    );
  }, [id, settings]);

  return shown;
}

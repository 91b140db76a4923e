import { Image } from 'react-native';
import { Dict } from '../../i18n';

/** The browser caches pictures itself; this only waits until the picture can be drawn at once. */
export async function loadPicture(address: string): Promise<string | undefined> {
  const uri = Dict.Image(address);
  await Image.prefetch(uri).catch(() => undefined);
  return uri;
}

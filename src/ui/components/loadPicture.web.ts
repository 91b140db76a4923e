import { Image } from 'react-native';
import { Dict } from '../../i18n';

/** The browser keeps pictures itself; this waits until it can draw one at once. */
export async function loadPicture(address: string): Promise<string | undefined> {
  const uri = Dict.Image(address);
  await Image.prefetch(uri).catch(() => undefined);
  return uri;
}

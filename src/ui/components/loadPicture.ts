import { Dict } from '../../i18n';
import { cacheManager } from '../CacheManager';

/** Downloads a remote picture, once for all who show it. Resolves with the path or address to draw. */
export async function loadPicture(address: string): Promise<string | undefined> {
  const { path } = await cacheManager.cachingFile(address);
  // If the download has failed, `path` is the encoded address.
  return path === encodeURI(address) ? Dict.Image(path) : path;
}

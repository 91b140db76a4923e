import { Dict } from '../../i18n';
import { cacheManager } from '../CacheManager';

/** Brings a remote picture onto the phone, once for all who show it, and tells where it can be drawn from. */
export async function loadPicture(address: string): Promise<string | undefined> {
  const { path } = await cacheManager.cachingFile(address);
  // The address itself comes back when the download failed.
  return path === encodeURI(address) ? Dict.Image(path) : path;
}

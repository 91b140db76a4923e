import { device } from '../platform/device';
import type { EventName } from '../runtime/events';
import { services } from '../runtime/services';
import { isCachingEnabled } from '../store/state/config';

/** The address from which to play a video: the file on the phone if there is one. */
export async function cacheVideo(address: string): Promise<string> {
  // Browsers play videos while they load, and cache them themselves.
  if (device.isBrowser || !isCachingEnabled()) return address;
  const withoutFile = (event: EventName): string => {
    services.FacebookManager.event(event);
    return address;
  };

  let download: ReturnType<typeof services.media.cachingFile>;
  try {
    download = services.media.cachingFile(address);
  } catch {
    return withoutFile('cachingtryexpmanager');
  }
  try {
    const file = await download;
    if (!file) return withoutFile('cachingerrorafterdownload');
    const isLocal = file.path && file.path !== address && file.path !== encodeURI(address);
    return isLocal ? file.path! : withoutFile('cachingexpdownload');
  } catch {
    return withoutFile('cachingexpmanager');
  }
}

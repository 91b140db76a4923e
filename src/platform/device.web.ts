import type { DeviceFacts } from './device.types';
import { randomId } from './ids';
import { keyValueStore } from './keyValueStore';

const { language } = navigator;

export const device: DeviceFacts = {
  platform: 'android',
  isBrowser: true,
  isTablet: false,
  model: '',
  appVersion: '',
  appBuild: '',
  osVersion: '',
  pixelRatio: window.devicePixelRatio,
  country: /-([A-Z]{2})\b/.exec(language)?.[1] ?? '',
  locale: language,
};

const ID_KEY = 'DEVICE_ID';

/** Web pages can't read an id of the device, so a random one is stored. */
export async function getUniqueId(): Promise<string> {
  const stored = await keyValueStore.get(ID_KEY);
  if (stored) return stored;
  const id = randomId();
  await keyValueStore.set(ID_KEY, id);
  return id;
}

import { isDevice } from 'expo-device';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

/** Why there is no picture, where the user can do something about it. */
export class NoPictureError extends Error {
  constructor(readonly reason: 'permission' | 'simulator') {
    super(`No picture: ${reason}`);
  }
}

const isRefusal = (error: unknown) => /PERMISSION/.test(String((error as { code?: string } | null)?.code));

async function prepareCamera(): Promise<void> {
  // It has none, and asking for it would end the app.
  if (Platform.OS === 'ios' && !isDevice) throw new NoPictureError('simulator');
  if (!(await requestCameraPermissionsAsync()).granted) throw new NoPictureError('permission');
}

/** Lets the user choose or take a picture; nothing when he changes his mind. */
export async function choosePicture(from: 'library' | 'camera'): Promise<string | undefined> {
  if (from === 'camera') await prepareCamera();
  const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  try {
    const { assets } = await launch({ mediaTypes: ['images'] });
    return assets?.[0]?.uri;
  } catch (error) {
    throw isRefusal(error) ? new NoPictureError('permission') : error;
  }
}

import { isDevice } from 'expo-device';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

/** Thrown if there is no picture for a reason that the user can do something about. */
export class NoPictureError extends Error {
  constructor(readonly reason: 'permission' | 'simulator') {
    super(`No picture: ${reason}`);
  }
}

const isRefusal = (error: unknown) => /PERMISSION/.test(String((error as { code?: string } | null)?.code));

async function prepareCamera(): Promise<void> {
  // The simulator has no camera, and asking for it would crash the app.
  if (Platform.OS === 'ios' && !isDevice) throw new NoPictureError('simulator');
  if (!(await requestCameraPermissionsAsync()).granted) throw new NoPictureError('permission');
}

/** Undefined if the user cancels. */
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

import { Image } from 'expo-image';
import { files } from './files';

/** Where the phone keeps copies of the pictures that the user has chosen, cut and shared. */
const COPIES = ['ImagePicker', 'ImageManipulator', 'trivona.jpg'];

/** Removes the user's pictures that lie outside the app's own records, and those that were shown. */
export async function removeOwnPictures(): Promise<void> {
  await Promise.all([
    Image.clearMemoryCache(),
    Image.clearDiskCache(),
    ...COPIES.map((name) => files.remove(`${files.cachesFolder}/${name}`)),
  ]);
}

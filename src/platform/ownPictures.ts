import { Image } from 'expo-image';
import { files } from './files';

/** Files and folders in the cache with pictures that the user has chosen, cut and shared. */
const COPIES = ['ImagePicker', 'ImageManipulator', 'trivona.jpg'];

/** Removes the copies of the user's pictures from the cache, and all pictures that were shown. */
export async function removeOwnPictures(): Promise<void> {
  await Promise.all([
    Image.clearMemoryCache(),
    Image.clearDiskCache(),
    ...COPIES.map((name) => files.remove(`${files.cachesFolder}/${name}`)),
  ]);
}

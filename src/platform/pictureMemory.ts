import { Image } from 'expo-image';

/** Frees the memory of pictures that were shown; their files stay. Never fails. */
export const clearPictureMemory = (): void => void Image.clearMemoryCache().catch(() => undefined);

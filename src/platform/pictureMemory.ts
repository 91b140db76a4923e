import { Image } from 'expo-image';

/** Frees the pictures that are kept in memory; their files stay. Never fails. */
export const clearPictureMemory = (): void => void Image.clearMemoryCache().catch(() => undefined);

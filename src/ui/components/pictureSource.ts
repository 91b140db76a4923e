import type { ImageRequireSource } from 'react-native';

/** A built-in picture, an address (also one relative to the content host), or a record that holds either. */
export type AnyPicture = ImageRequireSource | string | { uri?: unknown } | null;

export type ReducedPicture = { picture: ImageRequireSource } | { address: string } | undefined;

/** In a browser, a built-in picture is an object with its size; on a phone, a number. */
const isBuiltIn = (source: unknown): source is ImageRequireSource =>
  typeof source === 'number' || typeof (source as { width?: unknown })?.width === 'number';

/**
 * Turns all ways to name a picture into a built-in picture or an address. Returns undefined for what can't be drawn.
 */
export function reducePicture(source: AnyPicture | undefined, standIn: ImageRequireSource): ReducedPicture {
  if (!source) return { picture: standIn };
  if (typeof source === 'string') return { address: source };
  if (isBuiltIn(source)) return { picture: source };
  const { uri } = source as { uri?: unknown };
  // The server writes "null" for the name of a file that it doesn't have.
  if (!uri || (typeof uri === 'string' && uri.includes('/null'))) return { picture: standIn };
  if (typeof uri === 'string') return { address: uri };
  return isBuiltIn(uri) ? { picture: uri } : undefined;
}

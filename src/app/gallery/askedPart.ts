/** The part of the gallery that the app was started for: only a browser's address can name one. */
export const askedPart = (): string | null => null;

/**
 * Nothing in a browser: it caches each sound once played, and on a slow connection the first screens need all the
 * bandwidth.
 */
export const fetchRestSounds = (): void => undefined;

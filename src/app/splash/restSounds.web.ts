/** On a slow line the first screens need all of it, and a browser keeps each sound once it has played. */
export const fetchRestSounds = (): void => undefined;

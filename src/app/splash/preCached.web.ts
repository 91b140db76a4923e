/** Nothing in a browser: it caches files itself, and on a slow connection the next screen needs all the bandwidth. */
export const preCached: string[] = [];

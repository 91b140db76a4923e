/** A browser keeps what its pages ask for by itself, and on a slow line the next screen needs all of it. */
export const preCached: string[] = [];

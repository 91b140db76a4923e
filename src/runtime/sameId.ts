/** Ids come as numbers and as texts: 7 and "7" are the same one. A missing id equals nothing. */
export const sameId = (one: unknown, other: unknown): boolean =>
  one != null && other != null && String(one) === String(other);

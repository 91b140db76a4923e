/** The same text always gives the same number: a picture looks alike at every request. */
export function seedOf(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  return hash >>> 0;
}

/** Chooses an entry by the seed. Another `salt` makes another choice with the same seed. */
export const pick = <T>(list: readonly T[], seed: number, salt = 0): T =>
  list[(Math.imul(seed + salt * 7919, 2654435761) >>> 8) % list.length];

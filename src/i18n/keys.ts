import type texts from './built/eg.json';

type Entry = keyof typeof texts;

declare const made: unique symbol;

/** A key put together while the app runs, which the compiler can't check. */
export type DynamicKey = string & { [made]: true };

/** The key of a text. A key without a full stop can't be looked up. */
export type TextKey = Extract<Entry, `${string}.${string}`> | DynamicKey;

/** The key of a text, or what two texts for men and women have in common before ".male" and ".female". */
export type GenderedKey =
  TextKey | (Entry extends infer Key ? (Key extends `${infer Stem}.male` ? Stem : never) : never);

export interface Translate {
  (key: TextKey): string;
  (key: GenderedKey, gendered: boolean): string;
}

/**
 * For keys made of a prefix and a number, and for texts of the server, which come back as they are unless they
 * hold a full stop. Whoever uses it sees to it that the text exists.
 */
export const dynamicKey = (key: string) => key as DynamicKey;

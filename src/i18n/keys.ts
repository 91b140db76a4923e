import type texts from './built/eg.json';

type Entry = keyof typeof texts;

declare const made: unique symbol;

/** A key that is built at runtime, so that the compiler can't check it. */
export type DynamicKey = string & { [made]: true };

/** The key of a text. A key without a full stop can't be looked up. */
export type TextKey = Extract<Entry, `${string}.${string}`> | DynamicKey;

/** The key of a text, or the common part of two keys that end in ".male" and ".female". */
export type GenderedKey =
  TextKey | (Entry extends infer Key ? (Key extends `${infer Stem}.male` ? Stem : never) : never);

export interface Translate {
  (key: TextKey): string;
  (key: GenderedKey, gendered: boolean): string;
}

/**
 * For keys made of a prefix and a number, and for texts of the server, which `translate` returns as they are unless
 * they contain a full stop. The caller must make sure that the text exists.
 */
export const dynamicKey = (key: string) => key as DynamicKey;

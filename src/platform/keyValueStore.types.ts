/** Calls reject if the storage doesn't answer. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<readonly string[]>;
  multiGet(keys: string[]): Promise<[string, string | null][]>;
  multiSet(pairs: [string, string][]): Promise<void>;
  /**
   * Everything that is written until `work` ends is stored together: if the app ends, either all of it is stored or
   * nothing. Resolves with the keys that couldn't be written. Missing in browsers, which write at once.
   */
  together?(work: Promise<unknown>): Promise<string[]>;
  /** Resolves once nothing from `together` waits to be written; undefined if nothing does. */
  readonly writing?: Promise<unknown>;
}

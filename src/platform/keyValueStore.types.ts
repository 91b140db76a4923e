/** Each call ends: a store that gives no answer rejects. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** The names of all entries. */
  keys(): Promise<readonly string[]>;
  multiGet(keys: string[]): Promise<[string, string | null][]>;
  multiSet(pairs: [string, string][]): Promise<void>;
  /**
   * What is written until `work` has ended comes in one piece: an app that ends leaves all of it or nothing. Ends
   * with the names that the phone hasn't taken. Browsers write at once, and have no need of it.
   */
  together?(work: Promise<unknown>): Promise<string[]>;
  /** Ends once nothing waits so any more; undefined where nothing does. */
  readonly writing?: Promise<unknown>;
}

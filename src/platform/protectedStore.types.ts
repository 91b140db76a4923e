/** Keys may hold letters, digits, ".", "-" and "_" only. */
export interface ProtectedStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** Secure key-value storage. Failures reject: an unreadable secret is not the same as a missing one. */
export interface EncryptedStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

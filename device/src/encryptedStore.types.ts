/** Secrets under text keys. A failure reaches the caller: a secret that can't be read is not the same as none. */
export interface EncryptedStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

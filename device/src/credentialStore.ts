import type { CredentialStore } from './credentialStore.types';
import { encryptedStore } from './encryptedStore';

const KEY = 'credentials';

export const credentialStore: CredentialStore = {
  async get() {
    const kept = await encryptedStore.get(KEY);
    return kept === null ? null : JSON.parse(kept);
  },
  set: ({ username, password }) => encryptedStore.set(KEY, JSON.stringify({ username, password })),
  remove: () => encryptedStore.remove(KEY),
};

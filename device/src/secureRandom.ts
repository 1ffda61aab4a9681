import { CryptoDigestAlgorithm, digest, getRandomBytes, randomUUID } from 'expo-crypto';
import type { SecureRandom } from './secureRandom.types';

export const secureRandom: SecureRandom = {
  bytes: getRandomBytes,
  uuid: randomUUID,
  sha256: async text =>
    new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, new TextEncoder().encode(text))),
};

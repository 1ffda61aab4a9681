import { cbc } from '@noble/ciphers/aes.js';
import { secureRandom } from '@wren/device';

const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));

/** AES-256-CBC with PKCS#7 padding and a fresh key and IV. All three values are Base64. */
export const encryptPassword = async (password: string) => {
  const key = secureRandom.bytes(32);
  const iv = secureRandom.bytes(16);
  const cipherText = cbc(key, iv).encrypt(new TextEncoder().encode(password));
  return { password: toBase64(cipherText), key: toBase64(key), iv: toBase64(iv) };
};

/** The encrypted password under the field names of the host's inputs. */
export const encryptedPasswordInput = async (clearText: string) => {
  const { password, key, iv } = await encryptPassword(clearText);
  return { password, keyArrayBuffer: key, ivArrayBuffer: iv };
};

import { secureRandom } from '@wren/device';

const toBase64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

const generateCodeVerifier = async () => toBase64Url(secureRandom.bytes(32));

const generateCodeChallenge = async (verifier: string) => toBase64Url(await secureRandom.sha256(verifier));

/** The proof that the one who exchanges the code is the one who asked for it (RFC 7636, S256). */
export const generateCodeVerifierAndChallenge = async (): Promise<[verifier: string, challenge: string]> => {
  const verifier = await generateCodeVerifier();
  return [verifier, await generateCodeChallenge(verifier)];
};

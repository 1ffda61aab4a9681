import { secureRandom } from '@wren/device';

const toBase64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

const generateCodeVerifier = async () => toBase64Url(secureRandom.bytes(32));

const generateCodeChallenge = async (verifier: string) => toBase64Url(await secureRandom.sha256(verifier));

/** PKCE (RFC 7636, S256): proves that the client exchanging the code is the one that requested it. */
export const generateCodeVerifierAndChallenge = async (): Promise<[verifier: string, challenge: string]> => {
  const verifier = await generateCodeVerifier();
  return [verifier, await generateCodeChallenge(verifier)];
};

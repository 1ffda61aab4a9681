import { fromBase64, toBase64 } from './base64';
import type { Biometrics } from './biometrics.types';
import { scoped } from './world.web';

const CREDENTIAL = scoped('biometrics');
const USER_VERIFIED = 0x04;
/** Chromium's own timeout doesn't end a request without an authenticator, which blocks all later ones. */
const PROMPT_TIMEOUT = 60_000;
const KEY_KINDS = [-7, -257].map(alg => ({ type: 'public-key', alg }) as const);

const random = () => crypto.getRandomValues(new Uint8Array(32));

const isReady = async () =>
  typeof PublicKeyCredential !== 'undefined' &&
  (await PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable());

/** A refusal, a closed prompt and a lost credential all come as errors. */
const unlessRefused = async (attempt: Promise<Credential | null>) => {
  try {
    return (await attempt) as PublicKeyCredential | null;
  } catch {
    return null;
  }
};

export const biometrics: Biometrics = {
  // Browsers don't say whether it is a face or a fingerprint.
  kinds: async () => ((await isReady()) ? ['face', 'fingerprint'] : []),
  isEnrolled: isReady,

  async enrol(person) {
    const made = await unlessRefused(
      navigator.credentials.create({
        signal: AbortSignal.timeout(PROMPT_TIMEOUT),
        publicKey: {
          challenge: random(),
          rp: { name: document.title },
          user: { id: random(), name: person, displayName: person },
          pubKeyCredParams: KEY_KINDS,
          authenticatorSelection: { authenticatorAttachment: 'platform', userVerification: 'required' },
        },
      }),
    );
    if (made) localStorage.setItem(CREDENTIAL, toBase64(new Uint8Array(made.rawId)));
    return made !== null;
  },

  async confirm() {
    const id = localStorage.getItem(CREDENTIAL);
    if (!id || !(await isReady())) return false;
    const proof = await unlessRefused(
      navigator.credentials.get({
        signal: AbortSignal.timeout(PROMPT_TIMEOUT),
        publicKey: {
          challenge: random(),
          allowCredentials: [{ type: 'public-key', id: fromBase64(id), transports: ['internal'] }],
          userVerification: 'required',
        },
      }),
    );
    if (!proof) return false;
    const { authenticatorData } = proof.response as AuthenticatorAssertionResponse;
    return (new Uint8Array(authenticatorData)[32] & USER_VERIFIED) !== 0;
  },
};

/*
 * Shows the tenant's pages in a browser window and turns the redirect that ends them into tokens.
 * `showPolicy` prepares the URL, opens the window and sorts the outcome; `runPolicy` puts that
 * under `withinSession`, and the exported triggers decide what follows. The token exchange is
 * handed back as a function, so a caller of `finishPages` can act between the closing of the
 * window and the token request. Logging out takes a separate path, starting from the stored token.
 */
import { crashLog, pause, webSession } from '@wren/device';
import { getFeatureFlag } from '#/core/flags/storedFlags';
import { generateCodeVerifierAndChallenge } from './pkce';
import {
  B2C_PASSWORD_RESET_POLICY,
  B2C_REDIRECT_URL,
  B2C_SIGN_IN_MFA_TWILIO_POLICY,
  B2C_SIGN_IN_STANDARD_POLICY,
  B2C_SIGN_UP_SIGN_IN_POLICY,
  endpointUrl,
  registrationFor,
} from './tenant';
import { getTokenFromCode, type TokenResponse } from './tokenRequests';
import { AuthUtil, koloAuth } from './tokenStore';
import { withinSession } from './withinSession';

const FORGOTTEN_PASSWORD = 'AADB2C90118';
const CANCELLED = 'AADB2C90091';
const PAUSE_BEFORE_RESET = 1000;

// Runs once, when the module loads, and only logs: no flow waits for the answer.
void webSession.isAvailable().then(isAvailable => {
  if (isAvailable) return;
  crashLog.recordError(new Error('In-app browser not supported on this device, authentication not possible'));
});

const buildAuthorizeUrl = (policy: string, codeChallenge: string, signUpV2: boolean) => {
  const { client_id, scope } = registrationFor(signUpV2);
  return `${endpointUrl(policy, 'authorize')}?${new URLSearchParams({
    client_id,
    redirect_uri: B2C_REDIRECT_URL,
    scope,
    prompt: 'login',
    response_type: 'code',
    response_mode: 'query',
    code_challenge: codeChallenge,
    code_challenge_method: 'S256',
  })}`;
};

const buildLogOutUrl = (policy: string, signUpV2: boolean) =>
  `${endpointUrl(policy, 'logout')}?${new URLSearchParams({
    client_id: registrationFor(signUpV2).client_id,
    post_logout_redirect_uri: B2C_REDIRECT_URL,
  })}`;

/** The tenant's own error code, else OAuth's. The description isn't kept: it may name the patient. */
const errorOf = (returned: URLSearchParams) => {
  const description = returned.get('error_description');
  // A description "AADB2C90118: forgotten" gives "AADB2C90118", whatever `error` says. Without
  // such a code `error` is used, and a description on its own gives "unknown". With neither, the
  // result is falsy, which means no error.
  return description?.match(/AADB2C\d+/)?.[0] ?? returned.get('error') ?? (description && 'unknown');
};

/**
 * With both fields absent, the patient left without finishing.
 */
interface PolicyEnd {
  /** Exchanges what the pages returned. */
  getTokens?: () => Promise<TokenResponse>;
  hasForgottenPassword?: boolean;
}

const showPolicy = async (
  choosePolicy: (signUpV2: boolean) => string,
  open: typeof webSession.open,
): Promise<PolicyEnd> => {
  const prepare = async () => {
    // The flag is read once per run and shared by the policy, the URL and the exchange. If it were
    // read again for the exchange, a change in between could send the code to a policy or client
    // that didn't issue it.
    const signUpV2 = await getFeatureFlag('signUpV2');
    const [verifier, challenge] = await generateCodeVerifierAndChallenge();
    const policy = choosePolicy(signUpV2);
    return {
      address: buildAuthorizeUrl(policy, challenge, signUpV2),
      exchange: (code: string) => getTokenFromCode(code, policy, verifier, signUpV2),
    };
  };
  // Browsers allow a pop-up only during the press, so it opens before the URL is ready.
  const prepared = prepare();
  const end = await open(prepared.then(({ address }) => address));
  if (end.type !== 'success') return {};

  const returned = new URL(end.url).searchParams;
  const error = errorOf(returned);
  // This check comes first because the tenant's code can arrive together with
  // `error=access_denied`, but `errorOf` returns only the former. The reset is therefore not taken
  // for a cancellation.
  if (error === FORGOTTEN_PASSWORD) return { hasForgottenPassword: true };
  if (error === CANCELLED || error === 'access_denied') return {};
  if (error) throw new Error(`The sign-in ended with the error ${error}`);
  const code = returned.get('code');
  // Awaiting `prepared` again doesn't repeat the preparation, so the exchange uses the verifier
  // whose challenge was in the opened URL. A redirect with neither an error nor a code ends like a
  // cancellation.
  return code ? { getTokens: async () => (await prepared).exchange(code) } : {};
};

/** Resolves once the patient has finished the policy's pages, or with why they left; rejects on any other error. */
const runPolicy = (choosePolicy: (signUpV2: boolean) => string, open = webSession.open) =>
  withinSession(showPolicy(choosePolicy, open));

/** Resolves once the window has closed: with what gets the tokens, or with nothing if the patient has cancelled. */
export const finishPages = async (policy: string, open = webSession.open) =>
  (await runPolicy(() => policy, open)).getTokens;

/**
 * Resolves with undefined, and requests no tokens, when the patient has left the pages.
 */
export const triggerFlow = async (...flow: Parameters<typeof finishPages>) =>
  (await finishPages(...flow))?.();

export const triggerPasswordResetFlow = () => triggerFlow(B2C_PASSWORD_RESET_POLICY);

export const triggerSignUpSignInFlow = async (mfa: boolean) => {
  // The second factor matters only when the flag is on.
  const { getTokens, hasForgottenPassword } = await runPolicy(signUpV2 => {
    if (!signUpV2) return B2C_SIGN_UP_SIGN_IN_POLICY;
    return mfa ? B2C_SIGN_IN_MFA_TWILIO_POLICY : B2C_SIGN_IN_STANDARD_POLICY;
  });
  if (!hasForgottenPassword) return getTokens?.();
  await pause(PAUSE_BEFORE_RESET);
  // The reset is a run of its own with a fresh verifier, and its tokens become the result of the
  // sign-in.
  return triggerFlow(B2C_PASSWORD_RESET_POLICY, webSession.reopen);
};

/** Ends the tenant's session by opening its logout page. */
export const triggerLogOutFlow = async () => {
  const record = await koloAuth.getCurrent();
  if (!record) return;
  // The logout page is that of the policy named in the stored token, which needn't be the one a
  // new sign-in would choose.
  const { trustFrameworkPolicy } = AuthUtil.parse(record.accessToken);
  await webSession.open(
    getFeatureFlag('signUpV2').then(signUpV2 => buildLogOutUrl(trustFrameworkPolicy, signUpV2)),
  );
};

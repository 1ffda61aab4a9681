import { credentialStore } from '@wren/device';
import { UPDATE_MFA_PHONE_NUMBER } from '#/core/account/verification.host';
import { throwIfRefused } from '#/core/graphql/refusals';
import type { TokenResponse } from '#/core/session/tokenRequests';
import { AuthUtil } from '#/core/session/tokenStore';
import { store } from '#/core/store';
import { actions, selectors } from '#/core/store/auth';
import type { Thunk } from '#/core/store/global';
import { UPDATE_LINKED_PHONE_NUMBER } from './linkedPhoneNumber.host';

const renameStoredCredentials = async (username: string) => {
  const stored = await credentialStore.get();
  if (stored) await credentialStore.set({ ...stored, username });
};

/**
 * Updates the stored credentials' e-mail address before `authSet`, which turns biometric unlock off on a
 * mismatch. Anyone can sign in on the provider's page, so the tokens may be another patient's.
 */
export const saveEmailChange =
  ({ access_token, refresh_token }: TokenResponse): Thunk<Promise<void>> =>
  async dispatch => {
    const { userId, email } = AuthUtil.parse(access_token);
    if (userId && userId === selectors.userIdSelector(store.getState()))
      await renameStoredCredentials(email).catch(() => {});
    await dispatch(actions.authSet(access_token, refresh_token));
  };

/** Saves the phone number from the new token to the account. */
export const savePhoneChange =
  ({ access_token, refresh_token }: TokenResponse): Thunk<Promise<void>> =>
  async (dispatch, _, { hostClient }) => {
    const { linkedPhoneNumber } = (await dispatch(actions.authSet(access_token, refresh_token))).payload;
    const linked = await hostClient.mutate({
      mutation: UPDATE_LINKED_PHONE_NUMBER,
      variables: { input: { linkedPhoneNumber } },
    });
    throwIfRefused(linked.data?.updateLinkedPhoneNumber);
    const mfa = await hostClient.mutate({
      mutation: UPDATE_MFA_PHONE_NUMBER,
      variables: { input: { mfaPhoneNumber: linkedPhoneNumber } },
    });
    throwIfRefused(mfa.data?.updateMFAPhoneNumber);
  };

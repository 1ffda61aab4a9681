import StorageKeys from '../StorageKeys';
import { readStored } from '../store/persistence';

/** Whether the server moved the app to its second registration with the tenant, as last heard. */
export const readSignUpV2 = async () =>
  (await readStored<{ signUpV2?: string }>(StorageKeys.FEATURE_FLAGS))?.signUpV2 === 'true';

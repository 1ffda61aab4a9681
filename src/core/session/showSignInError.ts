import { alerts, crashLog, WindowBlockedError } from '@wren/device';
import i18next from 'i18next';

/** Tells the patient that a sign-in failed, unless they cancelled it. */
export const showSignInError = (error: unknown) => {
  crashLog.recordError(error);
  const t = i18next.getFixedT(null, 'alert-SignInFailed');
  const message = t(error instanceof WindowBlockedError ? 'windowBlocked' : 'message');
  alerts.show(t('title'), message, undefined, { isAboveLock: true });
};

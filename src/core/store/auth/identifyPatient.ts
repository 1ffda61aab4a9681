import { crashLog, interactionAnalytics } from '@wren/device';
import { setUserAttributes, setUserId, whenReady } from '../../analytics/countly';
import type { Claims } from '../../session/tokenStore';
import { settings } from '../../settings';

/** Tells the analytics services whose actions follow. Nothing waits for it, and it can't fail a sign-in. */
export const identifyPatient = async ({ userId, email, linkedPhoneNumber }: Claims) => {
  void interactionAnalytics.setUserId(userId);
  void interactionAnalytics.setUserProperty('authenticated', 'true');
  if (email.includes(settings.testMailDomain))
    void interactionAnalytics.setUserProperty('environment', 'dev');
  void crashLog.setUserId(userId);
  await whenReady();
  void setUserId(userId);
  void setUserAttributes({ email, phone: linkedPhoneNumber });
};

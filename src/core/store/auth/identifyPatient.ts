import { crashLog, interactionAnalytics, productAnalytics } from '@wren/device';
import type { Claims } from '../../session/tokenStore';
import { settings } from '../../settings';

/** Tells the analytics services whose actions follow. Nothing waits for them, and none can fail a sign-in. */
export const identifyPatient = ({
  userId,
  email,
  linkedPhoneNumber,
}: Pick<Claims, 'userId' | 'email' | 'linkedPhoneNumber'>) => {
  void Promise.allSettled([
    interactionAnalytics.setUserId(userId),
    interactionAnalytics.setUserProperty('authenticated', 'true'),
    email?.includes(settings.testMailDomain) && interactionAnalytics.setUserProperty('environment', 'dev'),
    crashLog.setUserId(userId),
    productAnalytics.setUserProperty('User ID', userId),
    productAnalytics.setUserDetails({ email, phone: linkedPhoneNumber }),
  ]);
};

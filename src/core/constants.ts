import { settings } from './settings';

export const DEV_MODE = settings.devMode;
export const APPCENTER_BUILD_ID = settings.buildId;

/** Topics hidden in the composer of the legacy secure messages. */
export const SECURE_MESSAGING_DISABLED_TOPIC_NAMES = ['Schedule Appointment', 'Referral Request'];

/** How long the app may be in the background, in milliseconds, before it locks again. */
export const BIOMETRIC_UNLOCK_SKIP_TIMEOUT = 300_000;

import { settings } from './settings';

export const DEV_MODE = settings.devMode;
export const APPCENTER_BUILD_ID = settings.buildId;

/** Topics that the composer of the older secure messages leaves out. */
export const SECURE_MESSAGING_DISABLED_TOPIC_NAMES = ['Schedule Appointment', 'Referral Request'];

/** How long the app may lie in the background, in milliseconds, before it asks for the biometric unlock again. */
export const BIOMETRIC_UNLOCK_SKIP_TIMEOUT = 300_000;

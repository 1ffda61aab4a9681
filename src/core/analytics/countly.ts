/*
 * Starts the product analytics SDK and sends it properties of the user and the device. `configure`
 * drives the start and stores its progress in `ready`, which `whenReady` hands to code that has to
 * wait.
 */
import { accessibility, appInfo, productAnalytics } from '@wren/device';
import { settings } from '#/core/settings';
import { APP_BRAND } from './productEvents';

/**
 * Resolved from the beginning, so waiting before `configure` is called doesn't block.
 */
let ready: Promise<unknown> = Promise.resolve();

/** Resolves once the SDK has started, or failed to. */
export const whenReady = () => ready;

export const setAdditionalProperty = async (name: string, value: string | number) =>
  productAnalytics.setUserProperty(name, value);

/** Sets the signed-in user's name, e-mail address and phone number. */
export const setUserAttributes = async (details: Record<string, string>) =>
  productAnalytics.setUserDetails(details);

export const setUserId = async (userId: string) => setAdditionalProperty('User ID', userId);

/** Resolves with true if this call started the SDK. */
const initialize = async () => {
  if (await productAnalytics.isInitialized()) return false;
  await productAnalytics.initialize(settings.productAnalytics.server, settings.productAnalytics.key);
  return true;
};

const reportSetting = async (name: string, isOn: Promise<boolean>) =>
  setAdditionalProperty(name, (await isOn) ? 'Enabled' : 'Disabled');

export const configure = async () => {
  const initialized = initialize();
  // Assigned before the first `await`, so it is in place as soon as `configure` is called. Only
  // this copy swallows a failure: the `await` below still throws, and then no settings are
  // reported.
  ready = initialized.catch(() => undefined);
  if (await initialized) {
    await productAnalytics.start();
    await setAdditionalProperty('appBrand', APP_BRAND);
  }
  // Runs on later calls too, as these settings can change in between. A reading that fails doesn't
  // stop the others, and on Android the last entry is just `false`, which `allSettled` accepts.
  void Promise.allSettled([
    reportSetting('isVoiceOverOn', accessibility.isScreenReaderOn()),
    setAdditionalProperty('Font Scale', accessibility.fontScale()),
    reportSetting('isBoldTextEnabled', accessibility.isBoldTextOn()),
    reportSetting('isZoomedInEnabled', accessibility.isZoomedIn()),
    appInfo.platform !== 'android' &&
      reportSetting('isContrastSettingsEnabled', accessibility.isHighContrastOn()),
  ]);
};

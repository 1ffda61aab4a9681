import { lazyChunk } from '@wren/mobile-ui';

/*
 * The host's screens. Those shown at launch are in the main bundle; every other screen is exported by its
 * area's index, which is one lazy-loaded chunk. Anything that two chunks import goes into the common chunk,
 * which home waits for.
 */
export { RootNavigationStack } from '@wren/mobile-bridge';
export { Dashboard } from './home/Dashboard/Dashboard';
export { GeneralTutorials } from './home/GeneralTutorials/GeneralTutorials';
export { OnboardingSignIn } from './onboarding/OnboardingSignIn/OnboardingSignIn';

export const account = lazyChunk(() => import('./account'));
export const booking = lazyChunk(() => import('./booking'));
export const home = lazyChunk(() => import('./home'));
export const mailbox = lazyChunk(() => import('./mailbox'));
export const onboarding = lazyChunk(() => import('./onboarding'));
export const telehealth = lazyChunk(() => import('./telehealth'));
export const urgentCare = lazyChunk(() => import('./urgentCare'));

export const PdfViewer = lazyChunk(() => import('./PdfViewer/PdfViewer')).screen('PdfViewer');

/** The variable is spelled out so that production builds drop the gallery. */
export const Storybook =
  process.env.EXPO_PUBLIC_DEV_MODE === 'true' &&
  lazyChunk(() => import('#/storybook/Storybook')).screen('Storybook');

import { serverUrl } from '@wren/device';

/*
 * Build settings. Without them the app talks to the sandbox that served it. Write each as a full
 * `process.env.EXPO_PUBLIC_…`: Metro doesn't inline through an alias or destructuring.
 */
const FIRST_CLIENT = '5f1c2f0e-6a7b-4d3c-9b1a-0c2d4e6f8a10';
const SECOND_CLIENT = '8b3d5e7f-1a2c-4e6d-8f90-1b3c5d7e9f21';
const tenantId = process.env.EXPO_PUBLIC_B2C_TENANT_ID ?? 'kolopatients.onmicrosoft.example';
const clientId = process.env.EXPO_PUBLIC_B2C_CLIENT_ID ?? FIRST_CLIENT;
const clientIdV2 = process.env.EXPO_PUBLIC_B2C_CLIENT_ID_V2 ?? SECOND_CLIENT;
const termsFont = process.env.EXPO_PUBLIC_TERMS_FONT_STYLESHEET;
const paymentSite = process.env.EXPO_PUBLIC_ATHENA_PAYMENT_SITE ?? `${serverUrl}/pages/payment`;

export const settings = {
  /** Enables the developer pages and panels. */
  devMode: process.env.EXPO_PUBLIC_DEV_MODE === 'true',
  buildId: process.env.EXPO_PUBLIC_APPCENTER_BUILD_ID,

  hostEndpoint: process.env.EXPO_PUBLIC_HOST_ENDPOINT ?? `${serverUrl}/host/graphql`,
  serviceLayerEndpoint:
    process.env.EXPO_PUBLIC_SERVICE_LAYER_ENDPOINT ?? `${serverUrl}/service-layer/graphql`,

  /** The identity provider's tenant; its directory name is appended to these URLs. */
  identity: {
    address: process.env.EXPO_PUBLIC_B2C_TENANT_NAME
      ? `https://${process.env.EXPO_PUBLIC_B2C_TENANT_NAME}`
      : `${serverUrl}/id`,
    tenantId,
    clientId,
    clientIdV2,
    scope: process.env.EXPO_PUBLIC_B2C_SCOPE ?? `https://${tenantId}/${clientId}/MobileScope`,
    scopeV2: process.env.EXPO_PUBLIC_B2C_SCOPE_V2 ?? `https://${tenantId}/${clientIdV2}/V2Scope`,
    appKey: process.env.EXPO_PUBLIC_B2C_APP_KEY ?? 'c0ffee00-1234-4abc-8def-56789abcdef0',
  },

  maps: {
    address: process.env.EXPO_PUBLIC_MAPS_ADDRESS ?? serverUrl,
    key: process.env.EXPO_PUBLIC_MAPS_KEY ?? 'sandbox-key-of-the-map-service-00000000',
    /** The feature package has its own API key for place look-ups. */
    packageKey: process.env.EXPO_PUBLIC_PACKAGE_MAPS_KEY ?? 'sandbox-key-of-the-feature-package-0000',
  },

  productAnalytics: {
    server: process.env.EXPO_PUBLIC_COUNTLY_SERVER ?? `${serverUrl}/countly`,
    key: process.env.EXPO_PUBLIC_COUNTLY_KEY ?? '0123456789abcdef0123456789abcdef01234567',
  },

  /** The care engine: questions and answers, urgent-care markets, open slots and departments. */
  careEngineAddress: process.env.EXPO_PUBLIC_TERN_API_URL ?? `${serverUrl}/care-engine`,
  contentAddress: process.env.EXPO_PUBLIC_DRUPAL_JSON_API_BASE_URL ?? `${serverUrl}/content`,

  /** Simulates the telehealth vendor's SDK. A build for real services must never use it. */
  telehealthSimulator: process.env.EXPO_PUBLIC_HOST_ENDPOINT ? undefined : `${serverUrl}/telehealth`,

  /** "DM Sans" from a web-font service, for the telehealth terms. Without it they have a plain font. */
  termsFont: termsFont
    ? { stylesheet: termsFont, host: process.env.EXPO_PUBLIC_TERMS_FONT_HOST ?? termsFont }
    : undefined,

  pages: {
    telehealthPrivacyNotice:
      process.env.EXPO_PUBLIC_AMWELL_PRIVACY_NOTICE ?? `${serverUrl}/telehealth/pages/privacy-notice.pdf`,
    practicePortal: process.env.EXPO_PUBLIC_ATHENA_PORTAL ?? `${serverUrl}/pages/portal`,
    statementPayment: `${paymentSite}/statement/?src=statement`,
    terms: process.env.EXPO_PUBLIC_TERMS_OF_USE ?? `${serverUrl}/pages/terms.pdf`,
    orioleScheduler: process.env.EXPO_PUBLIC_ORIOLE_SCHEDULER ?? `${serverUrl}/pages/oriole-scheduler`,
    urgentCareSite: process.env.EXPO_PUBLIC_URGENT_CARE_SITE_URL ?? `${serverUrl}/pages/urgent-care`,
    wrnScheduler: process.env.EXPO_PUBLIC_WRN_SCHEDULER ?? '',
    providerNote: process.env.EXPO_PUBLIC_PROVIDER_NOTE ?? `${serverUrl}/pages/provider-note?embed=true`,
  },

  stores: {
    google:
      process.env.EXPO_PUBLIC_GOOGLE_PLAY_LINK ??
      'https://play.google.com/store/apps/details?id=com.vozuridedidav.mobile',
    apple: process.env.EXPO_PUBLIC_APPLE_STORE_LINK ?? 'itms-apps://apps.apple.com/app/id0000000000',
  },

  /** The production host of app links; the other environments prefix it. */
  appLinkHost: process.env.EXPO_PUBLIC_APP_LINK_HOST ?? 'app.kestrelhealth.example',
  callCenter: process.env.EXPO_PUBLIC_CALL_CENTER ?? '480-555-0150',
  supportMailbox: process.env.EXPO_PUBLIC_SUPPORT_MAILBOX ?? 'support@kestrelhealth.example',
  /** An account whose e-mail address contains this string is a test account. */
  testMailDomain: process.env.EXPO_PUBLIC_TEST_MAIL_DOMAIN ?? 'test.kestrelhealth.example',
};

import { servingAddress } from '@wren/device';

/*
 * The settings of a build. The bundler writes EXPO_PUBLIC_ values in only where they are named in full.
 * Where a build names none, the app talks to the sandbox that served it.
 */
const env = process.env;
const FIRST_CLIENT = '5f1c2f0e-6a7b-4d3c-9b1a-0c2d4e6f8a10';
const SECOND_CLIENT = '8b3d5e7f-1a2c-4e6d-8f90-1b3c5d7e9f21';
const tenantId = env.EXPO_PUBLIC_B2C_TENANT_ID ?? 'kolopatients.onmicrosoft.example';
const clientId = env.EXPO_PUBLIC_B2C_CLIENT_ID ?? FIRST_CLIENT;
const clientIdV2 = env.EXPO_PUBLIC_B2C_CLIENT_ID_V2 ?? SECOND_CLIENT;

export const settings = {
  /** Opens the developers' pages and panels. */
  devMode: env.EXPO_PUBLIC_DEV_MODE === 'true',
  buildId: env.EXPO_PUBLIC_APPCENTER_BUILD_ID,

  hostEndpoint: env.EXPO_PUBLIC_HOST_ENDPOINT ?? `${servingAddress}/host/graphql`,
  serviceLayerEndpoint: env.EXPO_PUBLIC_SERVICE_LAYER_ENDPOINT ?? `${servingAddress}/service-layer/graphql`,

  /** The identity provider's tenant; its addresses go on with the tenant's directory name. */
  identity: {
    address: env.EXPO_PUBLIC_B2C_TENANT_NAME
      ? `https://${env.EXPO_PUBLIC_B2C_TENANT_NAME}`
      : `${servingAddress}/id`,
    tenantId,
    clientId,
    clientIdV2,
    scope: env.EXPO_PUBLIC_B2C_SCOPE ?? `https://${tenantId}/${clientId}/MobileScope`,
    scopeV2: env.EXPO_PUBLIC_B2C_SCOPE_V2 ?? `https://${tenantId}/${clientIdV2}/V2Scope`,
    appKey: env.EXPO_PUBLIC_B2C_APP_KEY ?? 'c0ffee00-1234-4abc-8def-56789abcdef0',
  },

  maps: {
    address: env.EXPO_PUBLIC_MAPS_ADDRESS ?? servingAddress,
    key: env.EXPO_PUBLIC_MAPS_KEY ?? 'sandbox-key-of-the-map-service-00000000',
    /** The feature package looks places up with a key of its own. */
    packageKey: env.EXPO_PUBLIC_PACKAGE_MAPS_KEY ?? 'sandbox-key-of-the-feature-package-0000',
  },

  productAnalytics: {
    server: env.EXPO_PUBLIC_COUNTLY_SERVER ?? `${servingAddress}/countly`,
    key: env.EXPO_PUBLIC_COUNTLY_KEY ?? '0123456789abcdef0123456789abcdef01234567',
  },

  /** The care engine: questions and answers, urgent-care markets, open slots and departments. */
  careEngineAddress: env.EXPO_PUBLIC_TERN_API_URL ?? `${servingAddress}/care-engine`,
  contentAddress: env.EXPO_PUBLIC_CONTENT_ADDRESS ?? `${servingAddress}/content`,

  pages: {
    practicePortal: env.EXPO_PUBLIC_ATHENA_PORTAL ?? `${servingAddress}/pages/portal`,
    orioleScheduler: env.EXPO_PUBLIC_ORIOLE_SCHEDULER ?? `${servingAddress}/pages/oriole-scheduler`,
    wrnScheduler: env.EXPO_PUBLIC_WRN_SCHEDULER ?? '',
    providerNote: env.EXPO_PUBLIC_PROVIDER_NOTE ?? `${servingAddress}/pages/provider-note?embed=true`,
  },

  stores: {
    google:
      env.EXPO_PUBLIC_GOOGLE_PLAY_LINK ??
      'https://play.google.com/store/apps/details?id=com.vozuridedidav.mobile',
    apple: env.EXPO_PUBLIC_APPLE_STORE_LINK ?? 'itms-apps://apps.apple.com/app/id0000000000',
  },

  /** The production host of app links; the others stand before the same name. */
  appLinkHost: env.EXPO_PUBLIC_APP_LINK_HOST ?? 'app.kestrelhealth.example',
  supportMailbox: env.EXPO_PUBLIC_SUPPORT_MAILBOX ?? 'support@kestrelhealth.example',
  /** An account whose e-mail address holds this text is a test account. */
  testMailDomain: env.EXPO_PUBLIC_TEST_MAIL_DOMAIN ?? 'test.kestrelhealth.example',
};

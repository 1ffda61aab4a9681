import { serverUrl } from '@wren/device';

/** Build-time settings that no host passes in. They default to the sandbox that served the app. */
export const settings = {
  supportMailbox: process.env.EXPO_PUBLIC_SUPPORT_MAILBOX ?? 'support@kestrelhealth.example',
  practicePortal: process.env.EXPO_PUBLIC_ATHENA_PORTAL ?? `${serverUrl}/pages/portal`,
  /** The fallback when a web view is opened without a URL. */
  homePage: process.env.EXPO_PUBLIC_HOME_PAGE ?? `${serverUrl}/pages/home`,
  negativeResultGuide:
    process.env.EXPO_PUBLIC_NEGATIVE_RESULT_GUIDE ?? `${serverUrl}/documents/negative-result-guide.pdf`,

  maps: {
    /** The map service's API. Its key is a bridge parameter. */
    address: process.env.EXPO_PUBLIC_MAPS_ADDRESS ?? serverUrl,
    googleHost: process.env.EXPO_PUBLIC_GOOGLE_MAPS_HOST ?? 'www.google.com',
    appleHost: process.env.EXPO_PUBLIC_APPLE_MAPS_HOST ?? 'maps.apple.com',
  },

  callCenter: {
    kestrel: process.env.EXPO_PUBLIC_CALL_CENTER ?? '480-555-0150',
    wren: process.env.EXPO_PUBLIC_CALL_CENTER_WREN ?? '212-555-0160',
  },

  /** Written as 480-555-0100. */
  supportPhones: {
    aftercare: process.env.EXPO_PUBLIC_AFTERCARE_PHONE ?? '602-555-0181',
    kestrel: process.env.EXPO_PUBLIC_SUPPORT_PHONE_KESTREL ?? '480-555-0182',
    wren: process.env.EXPO_PUBLIC_SUPPORT_PHONE_WREN ?? '212-555-0183',
  },

  billing: {
    /** Ten digits each. */
    phone: {
      kestrel: process.env.EXPO_PUBLIC_BILLING_PHONE_KESTREL ?? '4805550171',
      wren: process.env.EXPO_PUBLIC_BILLING_PHONE_WREN ?? '2125550172',
    },
    /** A host that passes this endpoint gets the production portal; any other gets the preview. */
    productionEndpoint:
      process.env.EXPO_PUBLIC_PRODUCTION_ENDPOINT ?? 'https://api.kestrelhealth.example/graphql',
    portalDomain: process.env.EXPO_PUBLIC_ATHENA_PORTAL_DOMAIN ?? 'portal.athenahealth.example',
    previewPortal: process.env.EXPO_PUBLIC_ATHENA_PREVIEW_PORTAL ?? `${serverUrl}/pages/portal`,
    paymentSite: process.env.EXPO_PUBLIC_ATHENA_PAYMENT_SITE ?? `${serverUrl}/pages/payment`,
  },

  /** The practice details on a printed test result. */
  report: {
    performedBy: {
      kestrel:
        process.env.EXPO_PUBLIC_PERFORMED_BY_KESTREL ??
        'Kestrel Health Laboratory, 1500 North 3rd Street, Phoenix, AZ 85004',
      wren:
        process.env.EXPO_PUBLIC_PERFORMED_BY_WREN ??
        'Wren Medical Laboratory, 88 East University Drive, Tempe, AZ 85281',
    },
    urgentCare: process.env.EXPO_PUBLIC_URGENT_CARE ?? '602-555-0130',
  },
};

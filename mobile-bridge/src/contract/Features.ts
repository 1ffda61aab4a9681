/** The features that a host can open. All but `BillingReminder` are also routes of the package. */
export const Features = {
  Immunization: 'immunization',
  Template: 'template',
  Visits: 'visits',
  VisitDetails: 'visitDetails',
  VisitsWebView: 'visitsWebView',
  UpcomingVisits: 'upcomingVisits',
  WebView: 'webview',
  FeatureList: 'featureList',
  Documents: 'documents',
  CareSummaries: 'careSummaries',
  Medications: 'medications',
  Pharmacy: 'pharmacy',
  Profile: 'profile',
  TestResults: 'testResults',
  NavigationMap: 'navigationMap',
  Insurance: 'insurance',
  Messaging: 'Messaging',
  MessageTeam: 'MessageTeam',
  OrioleAppointments: 'OrioleAppointments',
  AuthenticatedOrioleSchedulerWebview: 'AuthenticatedOrioleSchedulerWebview',
  BillsAndPayment: 'billsAndPayment',
  BillingReminder: 'BillingReminder',
  WrnAuthSchedulerWebview: 'wrnAuthSchedulerWebview',
} as const;
export type Features = (typeof Features)[keyof typeof Features];

/** The package's root routes in a host. */
export const BridgeRootRoute = { BridgeRoot: 'BridgeRoot', BridgeBottomTabs: 'BridgeBottomTabs' } as const;
export type BridgeRootRoute = keyof typeof BridgeRootRoute;

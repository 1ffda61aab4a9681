const categorySettings = { initialSettings: { pushNotification: false, emailNotification: true } };

/** Params for the routes that require them. Other routes need no entry. */
export const routeSamples: Record<string, object> = {
  FaqCategory: { id: 1 },
  FaqDetail: { id: 1 },
  FeedbackSubmitted: { isBugReport: false },
  LanguageFilter: { languageConfig: { languageList: ['ENGLISH'], navigateScreenName: 'ProviderFilter' } },
  NotificationSettingsAppointments: categorySettings,
  NotificationSettingsDealsAndPromotions: categorySettings,
  NotificationSettingsPatientInformation: categorySettings,
  NotificationSettingsPrescriptions: categorySettings,
  PdfViewer: { title: 'Letter', source: { uri: 'data:application/pdf;base64,JVBERi0xLjQK' } },
  SecureMessagingMessage: { hash: 'unknown', mailbox: 'inbox', isUnread: false },
  TelehealthEligibilityFailed: { visitCost: { expectedCost: 79 }, insuranceData: {} },
  TelehealthLocationCatch: { provider: { firstName: 'Priya', lastName: 'Raman' } },
  TelehealthPaymentInfo: { title: 'Payment' },
  TelehealthPharmacyAddressConfirmation: { pharmacy: { name: 'Doorstep Rx', type: 'MailOrder' } },
  TelehealthProviderDetail: { sourceId: 'raman', index: 0 },
  TelehealthRejoinActiveVisit: {
    activeVisit: { numPatientsAhead: 1, provider: { firstName: 'Priya', lastName: 'Raman' } },
  },
  TelehealthTermsOfUse: { disclaimer: '<p>Terms</p>' },
  UrgentCareFacility: { id: '403' },
};

const OPENED_OTHERWISE = [
  // Opens with a feature.
  'BridgeRoot',
  // A flag chooses between the two messages tabs.
  'LegacyMessages',
  // Its exit guard would block the jump to the next screen.
  'DecisionSupportForm',
  // These close themselves without a reserved slot.
  'ConfirmDetails',
  'BookingConfirmed',
];

export const opensByItself = (path: string[]) => !path.some(name => OPENED_OTHERWISE.includes(name));

/** The initial screens of the routes that are nested navigators. */
const innerScreens: Record<string, string> = {
  SecureMessagingMailboxStack: 'Inbox',
  Messages: 'MessagesScreen',
};

/** Matches the focused screen once that route is open. */
export const screenOf = (name: string) => new RegExp(`^(${name}|${innerScreens[name] ?? name})$`);

/* The package's analytics names and values, spelled exactly as the analytics service expects them. */

/** Events of the record, the visits and the messages that start from them. */
export const AnalyticEventName = {
  composeInitiate: 'composeInitiate',
  medicationPharmacy: 'medicationPharmacy',
  medicationsInactive: 'medicationsInactive',
  pharmacyCall: 'pharmacyCall',
  pharmacyDirections: 'pharmacyDirections',
  preferredPharmacy: 'preferredPharmacy',
  preferredPharmacyChanged: 'preferredPharmacyChanged',
  sendMessageFromImagingResult: 'sendMessageFromImagingResult',
  sendMessageFromLabResult: 'sendMessageFromLabResult',
  shareImagingResult: 'shareImagingResult',
  shareLabResult: 'shareLabResult',
  viewCareSummaries: 'viewCareSummaries',
  viewCareSummary: 'viewCareSummary',
  viewCareSummaryDetails: 'viewCareSummaryDetails',
  viewDocument: 'viewDocument',
  viewDocuments: 'viewDocuments',
  viewImagingAttachment: 'viewImagingAttachment',
  viewImagingPDF: 'viewImagingPDF',
  viewImmunizationDetail: 'viewImmunizationDetail',
  viewImmunizations: 'viewImmunizations',
  viewInsurances: 'viewInsurances',
  viewMessages: 'viewMessages',
  viewIndividualImage: 'viewIndividualImage',
  viewIndividualLab: 'viewIndividualLab',
  viewIndividualMedication: 'viewIndividualMedication',
  viewLabAttachment: 'viewLabAttachment',
  viewLabPDF: 'viewLabPDF',
  viewMedications: 'viewMedications',
  viewProfile: 'viewProfile',
  viewTestResults: 'viewTestResults',
  viewError: 'viewError',
  messagingComposeInitiate: 'messaging.composeInitiate',
  myVisitsClickBookAVisit: 'myVisits.clickBookAVisit',
  myVisitsViewVisits: 'myVisits.viewVisits',
  schedulerJoinVideoVisit: 'scheduler.joinVideoVisit',
  schedulerStartVisitForms: 'scheduler.startVisitForms',
  schedulerMyVisitsCancelVisit: 'scheduler.myVisitsCancelVisit',
  schedulerMyVisitsCallLocation: 'scheduler.myVisitsCallLocation',
  schedulerMyVisitsGetDirections: 'scheduler.myVisitsGetDirections',
  viewCareSummaryClickBookVisit: 'viewCareSummary.clickBookVisit',
  viewCareSummaryClickSendAMessage: 'viewCareSummary.clickSendAMessage',
  viewCareSummaryClickSendAMessageToMyProvider: 'viewCareSummary.clickSendAMessageToMyProvider',
  viewCareSummaryClickShare: 'viewCareSummary.clickShare',
  viewCareSummaryClickShareBottom: 'viewCareSummary.clickShareBottom',
  viewCareSummaryClickViewFullSummaryInPDF: 'viewCareSummary.clickViewFullSummaryInPDF',
} as const;
export type AnalyticEventName = (typeof AnalyticEventName)[keyof typeof AnalyticEventName];

/** Events of bills and payment. */
export const BillingEventName = {
  viewBillingOverview: 'billing.viewOverview',
  viewAllBills: 'billing.viewAllBills',
  viewBillDetails: 'billing.viewBillDetails',
  viewStatements: 'billing.viewStatements',
  viewPaymentHistory: 'billing.viewPaymentHistory',
  viewPaymentDetails: 'billing.viewPaymentDetails',
  clickBillingMenu: 'billing.clickBillingMenu',
  clickViewBillDetails: 'billing.clickViewBillDetails',
  clickViewPaymentDetails: 'billing.clickViewPaymentDetails',
  clickViewAllBills: 'billing.clickViewAllBills',
  clickViewPaidBills: 'billing.clickViewPaidBills',
  clickViewStatements: 'billing.clickViewStatements',
  clickOutstandingClaimsTab: 'billing.clickOutstandingClaimsTab',
  clickPaidClaimsTab: 'billing.clickPaidClaimsTab',
  clickStatementPdf: 'billing.clickStatementPdf',
  clickReceiptPdf: 'billing.clickReceiptPdf',
  clickBillingPhoneNumber: 'billing.clickPhoneNumber',
  clickBillingGetHelp: 'billing.clickGetHelp',
  clickPayWithPatientPortal: 'billing.clickPayAthenaPortal',
  clickPayWithStatementCode: 'billing.clickPayAthenaStatement',
} as const;
export type BillingEventName = (typeof BillingEventName)[keyof typeof BillingEventName];

/** Messaging events. The two `isurance…` names are misspelled in the analytics service too. */
export const SharedMessagingEventName = {
  viewInbox: 'sharedMessaging.viewInbox',
  pulldownRefreshInbox: 'sharedMessaging.pulldownRefreshInbox',
  clickNewMessage: 'sharedMessaging.clickNewMessage',
  clickReplyMessage: 'sharedMessaging.clickReplyMessage',
  clickSendMessage: 'sharedMessaging.clickSendMessage',
  clickCancelMessage: 'sharedMessaging.clickCancelMessage',
  composeMessageSent: 'sharedMessaging.composeMessageSent',
  viewMessage: 'sharedMessaging.viewMessage',
  viewComposeMessage: 'sharedMessaging.viewComposeMessage',
  viewMessageTypeSelection: 'sharedMessaging.viewMessageTypeSelection',
  clickMessageTypeSelection: 'sharedMessaging.clickMessageTypeSelection',
  isuranceQuestionSelected: 'sharedMessaging.insuranceQuestion.questionSelected',
  isuranceQuestionInsuranceInfo: 'sharedMessaging.insuranceQuestion.insuranceInfo',
  viewSuggestedProviders: 'sharedMessaging.viewSuggestedProviders',
  clickSuggestedProvider: 'sharedMessaging.clickSuggestedProvider',
  viewSuggestedProviderLocations: 'sharedMessaging.viewSuggestedProviderLocations',
  clickSuggestedProviderLocation: 'sharedMessaging.clickSuggestedProviderLocation',
  newMessageTimespent: 'sharedMessaging.newMessageTimespent',
  viewSelectPrescription: 'sharedMessaging.prescriptions.viewSelectPrescription',
  clickSelectPrescription: 'sharedMessaging.prescriptions.clickSelectPrescription',
  viewPrescriptionRefillForm: 'sharedMessaging.prescriptions.viewRefillForm',
  toggleMedicationEmptyOn: 'sharedMessaging.prescriptions.toggleMedicationEmptyOn',
  toggleMedicationEmptyOff: 'sharedMessaging.prescriptions.toggleMedicationEmptyOff',
  routeToScheduler: 'sharedMessaging.appointments.routeToScheduler',
  clickScheduleAppointment: 'sharedMessaging.appointments.clickScheduleAppointment',
  viewSelectEncounter: 'sharedMessaging.viewSelectEncounter',
  clickSelectEncounter: 'sharedMessaging.clickSelectEncounter',
  clickBookVisit: 'sharedMessaging.clickBookVisit',
  clickCallOriole: 'sharedMessaging.clickCallOriole',
  clickCallKestrel: 'sharedMessaging.clickCallKestrel',
  clickCallWren: 'sharedMessaging.clickCallWren',
  errorSendFailure: 'sharedMessaging.errorSendFailure',
  errorLoadingInbox: 'sharedMessaging.errorLoadingInbox',
  errorAmwell: 'sharedMessaging.amwellError',
  errorServiceLayer: 'sharedMessaging.serviceLayerError',
} as const;
export type SharedMessagingEventName =
  (typeof SharedMessagingEventName)[keyof typeof SharedMessagingEventName];

/** Events of the banner that offers a medical note. */
export const ProviderNoteEventName = {
  providerNoteBannerViewed: 'providerNote.bannerViewed',
  providerNoteBannerClicked: 'providerNote.bannerClicked',
} as const;
export type ProviderNoteEventName = (typeof ProviderNoteEventName)[keyof typeof ProviderNoteEventName];

/** Events of the tab bar. */
export const BottomNavBarEventName = {
  clickInbox: 'sharedBottomNavBar.clickInbox',
} as const;
export type BottomNavBarEventName = (typeof BottomNavBarEventName)[keyof typeof BottomNavBarEventName];

/** The area or screen that an event comes from. */
export const AnalyticSegmentSource = {
  N_A: 'N/A',
  billing: 'billing',
  inbox: 'inbox',
  getCare: 'getCare',
  myHealth: 'myHealth',
  myAccount: 'myAccount',
  myVisits: 'myVisits',
  viewDocuments: 'viewDocuments',
  viewCareSummaries: 'viewCareSummaries',
  viewImmunizations: 'viewImmunizations',
  viewInsurances: 'viewInsurances',
  sharedMessaging: 'sharedMessaging',
  selectPrescribingProvider: 'selectPrescribingProvider',
  selectPrescription: 'selectPrescription',
  selectProviderLocation: 'selectProviderLocation',
  providerUnavailable: 'providerUnavailable',
  messagingUnavailableOriole: 'messagingUnavailableOriole',
  viewMessageThread: 'viewMessageThread',
  viewMedications: 'viewMedications',
  viewProfile: 'viewProfile',
  viewTestResults: 'viewTestResults',
  viewVisits: 'viewVisits',
  details: 'details',
  sharedBottomNavBar: 'sharedBottomNavBar',
} as const;
export type AnalyticSegmentSource = (typeof AnalyticSegmentSource)[keyof typeof AnalyticSegmentSource];

import type { ComponentType } from 'react';
import type { Features } from '../contract';
import * as chunks from '../features/chunks';

/** The screens of each feature. A name without a route opens the first. */
export const featureRoutes: Record<Exclude<Features, 'BillingReminder'>, ComponentType> = {
  immunization: chunks.immunizations.screen('ImmunizationStack'),
  template: chunks.developer.screen('TemplateStackNavigator'),
  visits: chunks.visits.screen('VisitsStackNavigator'),
  visitDetails: chunks.visits.screen('VisitStackNavigator'),
  visitsWebView: chunks.visits.screen('VisitsWebViewStackNavigator'),
  upcomingVisits: chunks.visits.screen('UpcomingVisitsStackNavigator'),
  webview: chunks.webView.screen('WebViewStack'),
  featureList: chunks.developer.screen('FeatureListStack'),
  documents: chunks.documents.screen('DocumentsStackNavigator'),
  careSummaries: chunks.careSummaries.screen('CareSummariesStackNavigator'),
  profile: chunks.profile.screen('ProfileStackNavigator'),
  medications: chunks.medications.screen('MedicationStackNavigator'),
  pharmacy: chunks.medications.screen('PharmacyStackNavigator'),
  testResults: chunks.testResults.screen('TestResultsStack'),
  navigationMap: chunks.developer.screen('NavigationMapStack'),
  insurance: chunks.insurance.screen('InsuranceStack'),
  Messaging: chunks.messaging.screen('MessagingStack'),
  MessageTeam: chunks.messaging.screen('MessageTeamStack'),
  billsAndPayment: chunks.billsAndPayment.screen('BillsAndPaymentStack'),
  OrioleAppointments: chunks.orioleAppointments.screen('OrioleAppointmentsStackNavigator'),
  AuthenticatedOrioleSchedulerWebview: chunks.schedulers.screen(
    'AuthenticatedOrioleSchedulerWebviewStackNavigator',
  ),
  wrnAuthSchedulerWebview: chunks.schedulers.screen('AuthSchedulerStack'),
};

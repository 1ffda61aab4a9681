import { type ComponentType, lazy } from 'react';
import type { Features } from '../contract';
import * as comingLater from '../placeholders/features';

/** A feature's screens come in a file of their own, read when the feature opens. */
const feature = <Name extends string>(name: Name, load: () => Promise<Record<Name, ComponentType>>) =>
  lazy(async () => ({ default: (await load())[name] }));

/** The screens of each feature. A name without a route opens the first. */
export const featureRoutes: Record<Exclude<Features, 'BillingReminder'>, ComponentType> = {
  immunization: comingLater.ImmunizationStack,
  template: feature('TemplateStackNavigator', () => import('../features/developer/TemplateStackNavigator')),
  visits: feature('VisitsStackNavigator', () => import('../features/visits/stacks')),
  visitDetails: feature('VisitStackNavigator', () => import('../features/visits/stacks')),
  visitsWebView: feature('VisitsWebViewStackNavigator', () => import('../features/visits/stacks')),
  upcomingVisits: feature('UpcomingVisitsStackNavigator', () => import('../features/visits/stacks')),
  webview: feature('WebViewStack', () => import('../features/webView/WebViewStack')),
  featureList: feature('FeatureListStack', () => import('../features/developer/FeatureListStack')),
  documents: comingLater.DocumentsStackNavigator,
  careSummaries: comingLater.CareSummariesStackNavigator,
  profile: comingLater.ProfileStackNavigator,
  medications: comingLater.MedicationStackNavigator,
  pharmacy: comingLater.PharmacyStackNavigator,
  testResults: comingLater.TestResultsStack,
  navigationMap: feature('NavigationMapStack', () => import('../features/developer/NavigationMapStack')),
  insurance: comingLater.InsuranceStack,
  Messaging: comingLater.MessagingStack,
  MessageTeam: comingLater.MessageTeamStack,
  billsAndPayment: comingLater.BillsAndPaymentStack,
  OrioleAppointments: feature(
    'OrioleAppointmentsStackNavigator',
    () => import('../features/orioleAppointments/OrioleAppointmentsStackNavigator'),
  ),
  AuthenticatedOrioleSchedulerWebview: feature(
    'AuthenticatedOrioleSchedulerWebviewStackNavigator',
    () => import('../features/schedulers/AuthenticatedOrioleSchedulerWebviewStackNavigator'),
  ),
  wrnAuthSchedulerWebview: feature(
    'AuthSchedulerStack',
    () => import('../features/schedulers/AuthSchedulerStack'),
  ),
};

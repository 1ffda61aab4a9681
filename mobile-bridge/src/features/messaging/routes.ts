import type { StackScreenProps } from '@react-navigation/stack';
import type { UnifiedMessage } from './records/UnifiedMessage';

export const MessagingStackRoutes = {
  MessagesScreen: 'MessagesScreen',
  NewMessageScreen: 'NewMessageScreen',
  SelectCategoryScreen: 'SelectCategoryScreen',
  SelectInsuranceTypeScreen: 'SelectInsuranceTypeScreen',
  SelectGeneralQuestionsOrTestResultsScreen: 'SelectGeneralQuestionsOrTestResultsScreen',
  SelectTestResultScreen: 'SelectTestResultScreen',
  SelectProviderScreen: 'SelectProviderScreen',
  MessagingUnavailableScreen: 'MessagingUnavailableScreen',
  MessageThreadScreen: 'MessageThreadScreen',
  SelectSchedulerScreen: 'SelectSchedulerScreen',
  SchedulingAndAppointmentsScreen: 'SchedulingAndAppointmentsScreen',
  SelectProviderLocationScreen: 'SelectProviderLocationScreen',
  MedicalRecordUpdateSelectProviderScreen: 'MedicalRecordUpdateSelectProviderScreen',
  SelectBillingVisitScreen: 'SelectBillingVisitScreen',
  SelectProviderForPrescriptionScreen: 'SelectProviderForPrescriptionScreen',
  SelectPrescriptionScreen: 'SelectPrescriptionScreen',
  ReviewPrescriptionScreen: 'ReviewPrescriptionScreen',
} as const;

type Titled = { headerTitle?: string };

export type MessagingRouteParams = {
  MessagesScreen: (Titled & { shouldScrollToTop?: boolean }) | undefined;
  MessageThreadScreen: { message: UnifiedMessage };
  MessagingUnavailableScreen: Titled | undefined;
  SelectCategoryScreen: Titled | undefined;
  SelectSchedulerScreen: Titled | undefined;
};

export type MessagingScreenProps<Name extends keyof MessagingRouteParams> = StackScreenProps<
  MessagingRouteParams,
  Name
>;

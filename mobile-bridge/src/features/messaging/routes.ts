import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp, StackScreenProps } from '@react-navigation/stack';
import type { SendNewMessageMutationVariables } from '../../queries/serviceLayer.generated';
import type { Medication } from '../medications/useMedications';
import type { TestResultSummary } from '../testResults/records/TestResult';
import type { MessageCategory } from './MessageCategory';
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

interface NewMessageParams {
  /** Without a `displayName`, the brand's staff. */
  to: { providerId?: number; departmentId?: number; displayName?: string; imageUrl?: string };
  messageType: SendNewMessageMutationVariables['messageType'];
  messageCategory?: MessageCategory;
  subject?: string;
  subjectEditable?: boolean;
  body?: string;
  placeholder?: string;
  associatedDocument?: SendNewMessageMutationVariables['associatedDocument'];
}

type Prescriber = { providerId: number; departmentId?: number };

/** The step after choosing a provider, once the clinic is known. */
export type ProviderStep =
  | { name: 'NewMessageScreen'; params: NewMessageParams }
  | { name: 'SelectPrescriptionScreen'; params: Prescriber & { medications: Medication[] } };

type ProviderChoice = Titled & { source?: MessageCategory; messageType?: NewMessageParams['messageType'] };

export type MessagingRouteParams = {
  MessagesScreen: (Titled & { shouldScrollToTop?: boolean }) | undefined;
  MessageThreadScreen: { message: UnifiedMessage };
  MessagingUnavailableScreen: Titled | undefined;
  NewMessageScreen: Titled & NewMessageParams;
  SelectCategoryScreen: Titled | undefined;
  SelectGeneralQuestionsOrTestResultsScreen: Titled | undefined;
  SelectTestResultScreen: Titled & { testResults: TestResultSummary[]; isIncomplete?: boolean };
  SelectProviderScreen: ProviderChoice | undefined;
  MedicalRecordUpdateSelectProviderScreen: ProviderChoice | undefined;
  SelectProviderLocationScreen: Titled & { departmentIds: number[]; next: ProviderStep };
  SchedulingAndAppointmentsScreen: Titled | undefined;
  SelectSchedulerScreen: Titled | undefined;
  SelectProviderForPrescriptionScreen: Titled | undefined;
  SelectPrescriptionScreen: Titled & Prescriber & { medications: Medication[] };
  ReviewPrescriptionScreen: Titled & Prescriber & { medication: Medication };
  SelectBillingVisitScreen: Titled | undefined;
  SelectInsuranceTypeScreen: Titled | undefined;
  insurance: { screen: 'InsuranceLandingScreen' };
};

export type MessagingScreenProps<Name extends keyof MessagingRouteParams> = StackScreenProps<
  MessagingRouteParams,
  Name
>;

export const useMessagingNavigation = () => useNavigation<StackNavigationProp<MessagingRouteParams>>();

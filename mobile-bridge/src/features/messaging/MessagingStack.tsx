import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { Features } from '../../contract';
import { InsuranceStack } from '../insurance';
import { MessagesScreen } from './inbox/MessagesScreen';
import { SelectBillingVisitScreen } from './newMessage/billing/SelectBillingVisitScreen';
import { NewMessageScreen } from './newMessage/compose/NewMessageScreen';
import { SelectProviderLocationScreen } from './newMessage/provider/SelectProviderLocationScreen';
import { SelectProviderScreen } from './newMessage/provider/SelectProviderScreen';
import { ReviewPrescriptionScreen } from './newMessage/refill/ReviewPrescriptionScreen';
import { SelectPrescriptionScreen } from './newMessage/refill/SelectPrescriptionScreen';
import { SelectProviderForPrescriptionScreen } from './newMessage/refill/SelectProviderForPrescriptionScreen';
import { SelectCategoryScreen } from './newMessage/SelectCategoryScreen';
import { SelectInsuranceTypeScreen } from './newMessage/SelectInsuranceTypeScreen';
import { SchedulingAndAppointmentsScreen } from './newMessage/scheduling/SchedulingAndAppointmentsScreen';
import { SelectSchedulerScreen } from './newMessage/scheduling/SelectSchedulerScreen';
import { SelectGeneralQuestionsOrTestResultsScreen } from './newMessage/testResult/SelectGeneralQuestionsOrTestResultsScreen';
import { SelectTestResultScreen } from './newMessage/testResult/SelectTestResultScreen';
import { type MessagingRouteParams, MessagingStackRoutes } from './routes';
import { MessagingUnavailableScreen } from './support/MessagingUnavailableScreen';
import { MessageThreadScreen } from './thread/MessageThreadScreen';

const { Screen } = createStackNavigator<MessagingRouteParams>();
const routes = MessagingStackRoutes;

/** Every page renders its own header. */
const page = (headerTitle?: string) => ({ initialParams: { headerTitle }, options: { headerShown: false } });

export const MessagingStack = ({ startAtSelectProvider = false }: { startAtSelectProvider?: boolean }) => {
  const { t } = useTranslation('messaging');
  return (
    <DefaultStackNavigator
      initialRouteName={startAtSelectProvider ? routes.SelectProviderScreen : routes.MessagesScreen}
    >
      <Screen name={routes.MessagesScreen} component={MessagesScreen} {...page(t('messages'))} />
      <Screen
        name={routes.MessagingUnavailableScreen}
        component={MessagingUnavailableScreen}
        {...page(t('messagingUnavailable'))}
      />
      <Screen
        name={routes.SelectCategoryScreen}
        component={SelectCategoryScreen}
        {...page(t('whatWouldYouLikeToDo'))}
      />
      <Screen
        name={routes.SelectGeneralQuestionsOrTestResultsScreen}
        component={SelectGeneralQuestionsOrTestResultsScreen}
        {...page(t('whatIsYourMessageAbout'))}
      />
      <Screen
        name={routes.SelectTestResultScreen}
        component={SelectTestResultScreen}
        {...page(t('selectTestResultAbout'))}
      />
      <Screen
        name={routes.SelectProviderScreen}
        component={SelectProviderScreen}
        {...page(t('whoWouldYouLikeToMessage'))}
      />
      <Screen
        name={routes.MedicalRecordUpdateSelectProviderScreen}
        component={SelectProviderScreen}
        {...page(t('updateYourRecord'))}
      />
      <Screen
        name={routes.SelectProviderLocationScreen}
        component={SelectProviderLocationScreen}
        {...page(t('selectTheClinic'))}
      />
      <Screen
        name={routes.SchedulingAndAppointmentsScreen}
        component={SchedulingAndAppointmentsScreen}
        {...page(t('whatWouldYouLikeToDo'))}
      />
      <Screen
        name={routes.SelectSchedulerScreen}
        component={SelectSchedulerScreen}
        {...page(t('whereWouldYouLikeToSchedule'))}
      />
      <Screen
        name={routes.SelectProviderForPrescriptionScreen}
        component={SelectProviderForPrescriptionScreen}
        {...page(t('selectYourPrescribingProvider'))}
      />
      <Screen
        name={routes.SelectPrescriptionScreen}
        component={SelectPrescriptionScreen}
        {...page(t('selectAPrescription'))}
      />
      <Screen
        name={routes.ReviewPrescriptionScreen}
        component={ReviewPrescriptionScreen}
        {...page(t('reviewPrescription.header'))}
      />
      <Screen
        name={routes.SelectBillingVisitScreen}
        component={SelectBillingVisitScreen}
        {...page(t('selectBillingVisitHeader'))}
      />
      <Screen
        name={routes.SelectInsuranceTypeScreen}
        component={SelectInsuranceTypeScreen}
        {...page(t('whatTypeOfInsuranceQuestion'))}
      />
      <Screen name={routes.NewMessageScreen} component={NewMessageScreen} {...page(t('newMessage'))} />
      <Screen
        name={routes.MessageThreadScreen}
        component={MessageThreadScreen}
        options={{ headerShown: false }}
      />
      <Screen name={Features.Insurance} component={InsuranceStack} options={{ headerShown: false }} />
    </DefaultStackNavigator>
  );
};

export const MessageTeamStack = () => <MessagingStack startAtSelectProvider />;

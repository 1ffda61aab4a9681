import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { BillsListScreen } from './BillsListScreen';
import { BillDetailScreen } from './detail/BillDetailScreen';
import { BillsAndPaymentScreen } from './overview/BillsAndPaymentScreen';
import { PaymentDetailsScreen } from './payments/PaymentDetailsScreen';
import { PaymentHistoryListScreen } from './payments/PaymentHistoryListScreen';
import { BillsAndPaymentStackRoutes, type BillsRouteParams } from './routes';
import { StatementListScreen } from './statements/StatementListScreen';

const { Screen } = createStackNavigator<BillsRouteParams>();
const routes = BillsAndPaymentStackRoutes;

export const BillsAndPaymentStack = () => {
  const { t } = useTranslation('billsAndPayment');
  return (
    <DefaultStackNavigator initialRouteName={routes.LandingScreen}>
      <Screen
        name={routes.LandingScreen}
        component={BillsAndPaymentScreen}
        initialParams={{ headerTitle: t('header.billsAndPayment') }}
        options={{ headerShown: false }}
      />
      <Screen
        name={routes.BillsListScreen}
        component={BillsListScreen}
        options={{ title: t('header.bills') }}
      />
      <Screen name={routes.BillDetailScreen} component={BillDetailScreen} options={{ headerShown: false }} />
      <Screen
        name={routes.StatementListScreen}
        component={StatementListScreen}
        options={{ title: t('header.statements') }}
      />
      <Screen
        name={routes.PaymentHistoryListScreen}
        component={PaymentHistoryListScreen}
        options={{ title: t('header.paymentHistory') }}
      />
      <Screen name={routes.PaymentDetailsScreen} component={PaymentDetailsScreen} options={{ title: '' }} />
    </DefaultStackNavigator>
  );
};

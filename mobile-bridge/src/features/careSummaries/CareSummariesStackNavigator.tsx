import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { AppContextType, useApp } from '../../contract';
import { CareSummariesListKestrel } from './CareSummariesListKestrel';
import { CareSummariesListWren } from './CareSummariesListWren';
import { type CareSummariesRouteParams, CareSummariesStackRoutes } from './routes';
import { SendMessageWebView } from './SendMessageWebView';
import { CareSummaryWren } from './summary/CareSummaryWren';

const { Screen } = createStackNavigator<CareSummariesRouteParams>();

export const CareSummariesStackNavigator = () => {
  const { t } = useTranslation('careSummaries');
  const isWren = useApp().appContext === AppContextType.wren;
  return (
    <DefaultStackNavigator
      initialRouteName={
        isWren
          ? CareSummariesStackRoutes.CareSummariesListWren
          : CareSummariesStackRoutes.CareSummariesListKestrel
      }
    >
      <Screen
        name={CareSummariesStackRoutes.CareSummariesListWren}
        component={CareSummariesListWren}
        initialParams={{ headerTitle: t('careSummaries') }}
        options={{ headerShown: false }}
      />
      <Screen
        name={CareSummariesStackRoutes.CareSummariesListKestrel}
        component={CareSummariesListKestrel}
        initialParams={{ headerTitle: t('careSummaries') }}
        options={{ headerShown: false }}
      />
      <Screen
        name={CareSummariesStackRoutes.CareSummaryWren}
        component={CareSummaryWren}
        initialParams={{ headerTitle: '' }}
        options={{ headerShown: false }}
      />
      <Screen
        name={CareSummariesStackRoutes.SendMessage}
        component={SendMessageWebView}
        options={{ title: '' }}
      />
    </DefaultStackNavigator>
  );
};

import { createStackNavigator } from '@react-navigation/stack';
import { WuiButton } from '@wren/mobile-ui';
import { DefaultStackNavigator } from '../../chrome';
import { NavigationMap, useAppActions } from '../../contract';

const NavigationMapStackRoutes = { NavigationMap: 'navigationMap' } as const;

const requests: { label: string; destination: string; params?: Record<string, string> }[] = [
  { label: 'Appointments', destination: 'appointments', params: { reasonKey: '?reasonKey=SICK_VISIT' } },
  { label: 'Live Chat', destination: 'liveChat' },
  { label: 'Medications', destination: 'medications' },
  { label: 'Test results', destination: 'testResults' },
  { label: 'My visits', destination: 'visits' },
  { label: 'Care Summaries', destination: 'careSummaries' },
  { label: 'Immunizations', destination: 'immunizations' },
  { label: 'Documents', destination: 'documents' },
];

/** A developer menu that sends the host each navigation request. */
const NavigationMapScreen = () => {
  const { navigate } = useAppActions();
  return requests.map(({ label, destination, params = {} }) => (
    <WuiButton
      key={label}
      buttonVariant="primary"
      buttonSize="medium"
      text={label}
      onPress={() => navigate(new NavigationMap(destination, new Map(Object.entries(params))).toJson())}
    />
  ));
};

const { Screen } = createStackNavigator();

export const NavigationMapStack = () => (
  <DefaultStackNavigator>
    <Screen
      name={NavigationMapStackRoutes.NavigationMap}
      component={NavigationMapScreen}
      options={{ title: 'Navigation Map' }}
    />
  </DefaultStackNavigator>
);

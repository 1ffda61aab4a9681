import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Button } from 'react-native';
import { RootView } from '../../chrome';
import { Features } from '../../contract';

const FeatureStackRoutes = { LandingScreen: 'FeatureLandingScreen' } as const;

const entries = [
  { key: Features.Immunization, label: 'Immunization' },
  { key: Features.Insurance, label: 'Insurance' },
  { key: Features.Messaging, label: 'Messaging' },
  { key: Features.Template, label: 'Template' },
  { key: Features.Visits, label: 'Visits' },
  { key: Features.WebView, label: 'Webview' },
  { key: Features.Documents, label: 'Documents' },
  { key: Features.CareSummaries, label: 'Care Summaries' },
  { key: Features.Medications, label: 'Medications' },
  { key: Features.Profile, label: 'Profile' },
  { key: Features.Pharmacy, label: 'Pharmacy' },
  { key: Features.TestResults, label: 'Test results' },
  { key: Features.BillsAndPayment, label: 'Bills and payment' },
  { key: Features.BillingReminder, label: 'Billing Reminder' },
  { key: Features.NavigationMap, label: 'Navigation' },
];

/** A developer menu that opens any feature. The reminder has no screen, so its button does nothing. */
const FeatureList = () => {
  const router = useNavigation().getParent<NavigationProp<ParamListBase>>();
  const moveToFeature = (key: Features) => {
    if (key !== Features.BillingReminder) router?.navigate(key);
  };
  return (
    <RootView>
      {entries.map(({ key, label }) => (
        <Button key={key} title={label} onPress={() => moveToFeature(key)} />
      ))}
    </RootView>
  );
};

const Stack = createStackNavigator();

export const FeatureListStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={FeatureStackRoutes.LandingScreen} component={FeatureList} />
  </Stack.Navigator>
);

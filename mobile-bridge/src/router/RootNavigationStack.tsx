import { type RouteProp, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultKeyboardToolbar, useTheme } from '@wren/mobile-ui';
import { Suspense } from 'react';
import type { BridgeRootNavigationParams } from '../contract';
import { ListLoading } from '../panels/ListLoading';
import { featureRoutes } from './featureRoutes';
import { RootProviders } from './RootProviders';
import { RootStatusBar } from './RootStatusBar';
import { getFeatureRouteName } from './requestedFeature';

const Stack = createStackNavigator();

const FeatureStack = ({ first }: { first: string }) => {
  const { colors } = useTheme().theme;
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{
        headerShown: false,
        cardStyle: { backgroundColor: colors['color-background-default'] },
      }}
      screenLayout={({ children }) => <Suspense fallback={<ListLoading />}>{children}</Suspense>}
    >
      {Object.entries(featureRoutes).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} component={screen} />
      ))}
    </Stack.Navigator>
  );
};

/** The screen that a host registers as "BridgeRoot": opens the feature that its parameters ask for. */
export const RootNavigationStack = () => {
  const { params } = useRoute<RouteProp<BridgeRootNavigationParams, 'BridgeRoot'>>();
  return (
    <RootProviders bridgeParams={params}>
      <RootStatusBar />
      <FeatureStack first={getFeatureRouteName(params.requestedFeature)} />
      <DefaultKeyboardToolbar />
    </RootProviders>
  );
};

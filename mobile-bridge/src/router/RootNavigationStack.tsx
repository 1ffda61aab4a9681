import { type RouteProp, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultKeyboardToolbar } from '@wren/mobile-ui';
import { Suspense } from 'react';
import type { BridgeRootNavigationParams } from '../contract';
import { ListLoading } from '../panels/ListLoading';
import { featureRoutes } from './featureRoutes';
import { RootProviders } from './RootProviders';
import { RootStatusBar } from './RootStatusBar';
import { getFeatureRouteName } from './requestedFeature';

const Stack = createStackNavigator();

/** The screen that a host registers as "BridgeRoot": opens the feature that its parameters ask for. */
export const RootNavigationStack = () => {
  const { params } = useRoute<RouteProp<BridgeRootNavigationParams, 'BridgeRoot'>>();
  return (
    <RootProviders bridgeParams={params}>
      <RootStatusBar />
      <Stack.Navigator
        initialRouteName={getFeatureRouteName(params.requestedFeature)}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <Suspense fallback={<ListLoading />}>{children}</Suspense>}
      >
        {Object.entries(featureRoutes).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Navigator>
      <DefaultKeyboardToolbar />
    </RootProviders>
  );
};

import { type RouteProp, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { ChunkFallbackContext, useTheme } from '@wren/mobile-ui';
import { screenLayout } from '../chrome/screenLayout';
import type { BridgeRootNavigationParams } from '../contract';
import { FeatureFallback } from './FeatureFallback';
import { featureRoutes } from './featureRoutes';
import { RootProviders } from './RootProviders';
import { RootStatusBar } from './RootStatusBar';
import { getFeatureRouteName } from './requestedFeature';

const Stack = createStackNavigator();

const FeatureStack = ({ first }: { first: string }) => {
  const { colors } = useTheme().theme;
  return (
    <Stack.Navigator
      initialRouteName={Object.hasOwn(featureRoutes, first) ? first : undefined}
      screenOptions={{
        headerShown: false,
        cardStyle: { backgroundColor: colors['color-background-default'] },
      }}
      screenLayout={screenLayout}
    >
      {Object.entries(featureRoutes).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} component={screen} />
      ))}
    </Stack.Navigator>
  );
};

/** The screen that a host registers as "BridgeRoot": opens the feature named in its params. */
export const RootNavigationStack = () => {
  const { params } = useRoute<RouteProp<BridgeRootNavigationParams, 'BridgeRoot'>>();
  const feature = getFeatureRouteName(params.requestedFeature);
  return (
    <RootProviders bridgeParams={params}>
      <RootStatusBar />
      <ChunkFallbackContext value={FeatureFallback}>
        {/* Remounts when the params name another feature: the open one would misread their data. */}
        <FeatureStack key={feature} first={feature} />
      </ChunkFallbackContext>
    </RootProviders>
  );
};

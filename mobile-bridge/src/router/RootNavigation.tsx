import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type BridgeRootNavigationParams, BridgeRootRoute, type IAppContext } from '../contract';
import { AppActionsProvider } from '../standAlone/AppActionsProvider';
import { RootNavigationStack } from './RootNavigationStack';

const Stack = createStackNavigator<BridgeRootNavigationParams>();

/** In a browser the page keeps the host's title. */
const documentTitle = { enabled: false };

/** The package with its own navigation container, for a host that has none. */
export const RootNavigation = ({ params }: { params: IAppContext }) => (
  <NavigationContainer documentTitle={documentTitle}>
    <AppActionsProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={BridgeRootRoute.BridgeRoot}
          component={RootNavigationStack}
          initialParams={params}
        />
      </Stack.Navigator>
    </AppActionsProvider>
  </NavigationContainer>
);

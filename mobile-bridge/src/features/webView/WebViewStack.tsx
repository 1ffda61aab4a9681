/*
 * Puts the web view screen in a stack of its own. The empty title keeps the header from showing
 * the route's name.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { WebViewStackRoutes } from './routes';
import { WebViewScreen } from './WebViewScreen';

const { Screen } = createStackNavigator();

export const WebViewStack = () => (
  <DefaultStackNavigator>
    <Screen name={WebViewStackRoutes.LandingScreen} component={WebViewScreen} options={{ title: '' }} />
  </DefaultStackNavigator>
);

import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { WebViewScreen } from './WebViewScreen';

const { Screen } = createStackNavigator();

export const WebViewStack = () => (
  <DefaultStackNavigator>
    <Screen name="WebViewLandingScreen" component={WebViewScreen} options={{ title: '' }} />
  </DefaultStackNavigator>
);

import { createStackNavigator } from '@react-navigation/stack';
import { Dashboard } from '#/screens';
import { noHeader, screenLayout } from './options';

export const HomeStack = createStackNavigator({
  screenLayout,
  screens: { Dashboard: { screen: Dashboard, options: noHeader } },
});

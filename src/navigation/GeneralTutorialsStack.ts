import { createStackNavigator } from '@react-navigation/stack';
import { GeneralTutorials } from '#/screens';
import { backHeader } from './headers';
import { noHeader, screenLayout } from './options';

export const GeneralTutorialsStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: { GeneralTutorials: { screen: GeneralTutorials, options: noHeader } },
});

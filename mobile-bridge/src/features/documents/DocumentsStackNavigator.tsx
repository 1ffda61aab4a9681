/*
 * Registers the documents list as the only screen of its own navigation stack. The translated
 * heading travels to the screen as the `headerTitle` route param, and the stack's built-in header
 * is switched off for it.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { DocumentsListScreen } from './DocumentsListScreen';

const DocumentsStackRoutes = { DocumentsList: 'DocumentsList' } as const;

const { Screen } = createStackNavigator();

export const DocumentsStackNavigator = () => {
  const { t } = useTranslation('documents');
  return (
    <DefaultStackNavigator initialRouteName={DocumentsStackRoutes.DocumentsList}>
      <Screen
        name={DocumentsStackRoutes.DocumentsList}
        component={DocumentsListScreen}
        initialParams={{ headerTitle: t('documents') }}
        options={{ headerShown: false }}
      />
    </DefaultStackNavigator>
  );
};

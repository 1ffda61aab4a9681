import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { MessagesScreen } from './inbox/MessagesScreen';
import { type MessagingRouteParams, MessagingStackRoutes } from './routes';
import { MessagingUnavailableScreen } from './support/MessagingUnavailableScreen';
import { MessageThreadScreen } from './thread/MessageThreadScreen';

const { Screen } = createStackNavigator<MessagingRouteParams>();
const routes = MessagingStackRoutes;

/** Every page renders its own header. */
const page = (headerTitle?: string) => ({ initialParams: { headerTitle }, options: { headerShown: false } });

export const MessagingStack = ({ startAtSelectProvider = false }: { startAtSelectProvider?: boolean }) => {
  const { t } = useTranslation('messaging');
  return (
    <DefaultStackNavigator
      initialRouteName={startAtSelectProvider ? routes.MessagesScreen : routes.MessagesScreen}
    >
      <Screen name={routes.MessagesScreen} component={MessagesScreen} {...page(t('messages'))} />
      <Screen
        name={routes.MessagingUnavailableScreen}
        component={MessagingUnavailableScreen}
        {...page(t('messagingUnavailable'))}
      />
      <Screen
        name={routes.MessageThreadScreen}
        component={MessageThreadScreen}
        options={{ headerShown: false }}
      />
    </DefaultStackNavigator>
  );
};

export const MessageTeamStack = () => <MessagingStack startAtSelectProvider />;

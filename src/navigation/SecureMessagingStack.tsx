import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { selectors } from '#/core/store/auth';
import { home, mailbox } from '#/screens';
import { backHeader } from './headers';
import { noHeader, screenLayout } from './options';

const SecureMessagingMailboxStack = mailbox.screen('SecureMessagingMailboxStack');
const UnauthUserScreen = home.screen('UnauthUserScreen');

const MailboxOrInvitation = () =>
  useSelector(selectors.isAuthenticatedSelector) ? (
    <SecureMessagingMailboxStack />
  ) : (
    <UnauthUserScreen analyticsFlow={AnalyticsUserFlow.MESSAGES} />
  );

/** Mounted twice: as a tab, and above the tabs after a reply, where its header has a back button. */
export const SecureMessagingStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: {
    SecureMessagingMailboxStack: MailboxOrInvitation,
    SecureMessagingMessage: { screen: mailbox.screen('SecureMessagingMessage'), options: noHeader },
  },
});

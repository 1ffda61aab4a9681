import { BottomNavbar } from '@wren/mobile-bridge';
import { useSelector } from 'react-redux';
import { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { selectors } from '#/core/store/auth';
import { home } from '#/screens';

const MessagingContent = home.screen('MessagingContent');
const UnauthUserScreen = home.screen('UnauthUserScreen');

export const MessagesTab = () => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  if (!isSignedIn) return <UnauthUserScreen analyticsFlow={AnalyticsUserFlow.MESSAGES} />;
  return (
    <BottomNavbar.TabScreenProviders>
      <MessagingContent />
    </BottomNavbar.TabScreenProviders>
  );
};

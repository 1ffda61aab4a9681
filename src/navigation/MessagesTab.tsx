import { useSelector } from 'react-redux';
import { AnalyticsUserFlow } from '../core/analytics/interactionEvents';
import { selectors } from '../core/store/auth';
import { MessagingContent, UnauthUserScreen } from '../screens';

export const MessagesTab = () =>
  useSelector(selectors.isAuthenticatedSelector) ? (
    <MessagingContent />
  ) : (
    <UnauthUserScreen analyticsFlow={AnalyticsUserFlow.MESSAGES} />
  );

import { useSelector } from 'react-redux';
import { NotificationPermissionModal } from '#/components/partial/NotificationPermissionModal';
import { useOSPushNotifications } from '#/core/push/useOSPushNotifications';
import { selectors as authSelectors } from '#/core/store/auth';
import { selectors } from '#/core/store/navigation';
import { useSwitchOnPreferences } from './useSwitchOnPreferences';

/** Prompts a patient to allow notifications, but never during sign-up or sign-in. */
export const PushPrompt = () => {
  const { isModalVisible, handleAllow, handleSkip } = useOSPushNotifications();
  const isSignedIn = useSelector(authSelectors.isAuthenticatedSelector);
  const isOnboarding = useSelector(selectors.currentRouteNameSelector).includes('Onboarding');
  useSwitchOnPreferences();
  if (!isSignedIn || isOnboarding) return null;

  return <NotificationPermissionModal visible={isModalVisible} onAllow={handleAllow} onSkip={handleSkip} />;
};

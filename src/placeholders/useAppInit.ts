import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useDeepLinkAnalytics } from '../core/analytics/useDeepLinkAnalytics';
import { useSetUserAttributes } from '../core/analytics/useSetUserAttributes';
import { useFeatureFlags } from '../core/flags/useFeatureFlags';
import { useAppReview } from '../core/prompts/useAppReview';
import NotificationHandler from '../core/push/NotificationHandler';
import { selectors } from '../core/store/auth';
import { useToasts } from '../core/toasts';
import { useAppUpdate } from '../hooks/useAppUpdate';

/** Of the launch flow, what needs no screens of its own. */
export const useAppInit = () => {
  const navigation = useNavigation();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { showToast, removeToast } = useToasts();
  useFeatureFlags();
  useSetUserAttributes(isSignedIn);
  useDeepLinkAnalytics();
  useAppReview();
  useAppUpdate();

  useEffect(() => {
    NotificationHandler.enable(navigation, showToast, removeToast);
    return NotificationHandler.disable;
  }, [navigation, showToast, removeToast]);
};

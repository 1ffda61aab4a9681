/*
 * Shows the user's notification channels for all categories and, when the system denies push, a
 * warning that leads to a way of turning it on. Preferences load on focus and end in one of three
 * views: a spinner, an error with a retry, or the list. Pressing the warning opens either the
 * app's own permission dialog or the system settings, depending on a stored skip timestamp.
 * Allowing in the dialog requests permission, reloads the preferences and drops that timestamp.
 */
import { keyValueStore, links } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Text } from '#/components/base/Text';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { NotificationPermissionModal } from '#/components/partial/NotificationPermissionModal';
import { NotificationPreferencesList } from '#/components/partial/NotificationPreferencesList/NotificationPreferencesList';
import { spacing } from '#/components/theme';
import { useUserAccount } from '#/core/account/userAccount.host';
import { readChannels } from '#/core/push/channels';
import { useLoadPreferencesOnFocus } from '#/core/push/useQueryNotificationPreferences';
import StorageKeys from '#/core/StorageKeys';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { PageTitle } from '#/screens/account/pageParts';
import { useEmailVerificationOffer } from '#/screens/account/useEmailVerificationOffer';
import { PushDeniedWarning } from './PushDeniedWarning';

export const NotificationSettingsHome = () => {
  const { t } = useTranslation('screen-NotificationSettings');
  const dispatch = useThunkDispatch();
  const permission = useSelector(selectors.permissionSelector);
  const { preferences, isLoading, error, reload } = useLoadPreferencesOnFocus();
  const [isModalVisible, setModalVisible] = useState(false);
  useEmailVerificationOffer(useUserAccount());

  // Also masks the push switch below: with push on in the preferences but denied by the system,
  // the list starts with it off.
  const isPushDenied = permission === 'blocked' || permission === 'denied';
  // Stays undefined while loading, after an error and when no preferences came back, so the list
  // can't mount before it has real initial settings.
  const channels = !isLoading && !error && preferences ? readChannels(preferences, 'ALL') : undefined;
  // Also true when the load ends without an error but brings no preferences.
  const hasFailed = !isLoading && !channels;

  // After a "Skip" the system has never asked, so its settings have nothing to switch on yet.
  const offerPush = async () => {
    // Skipping in this dialog only hides it and leaves the timestamp in place, so the next press
    // opens the dialog again rather than the settings.
    if ((await keyValueStore.get(StorageKeys.PERMISSION_SKIP_TIMESTAMP)) !== null) setModalVisible(true);
    else await links.openSettings();
  };

  const allow = async () => {
    setModalVisible(false);
    await dispatch(actions.requestPermission());
    // The request also turns e-mail on at the server.
    reload();
    // Removed last: if an earlier step throws, the timestamp survives and the warning still leads
    // to the dialog.
    await keyValueStore.remove(StorageKeys.PERMISSION_SKIP_TIMESTAMP);
  };

  return (
    <RootView>
      {hasFailed ? (
        <ErrorMessage subtitle={error?.message} onPress={reload} />
      ) : (
        <PageTitle>{t('title.notifications')}</PageTitle>
      )}
      {isLoading && <ScreenSpinner />}
      {channels && (
        <>
          {isPushDenied && <PushDeniedWarning onPress={offerPush} />}
          <Text color="textSecondary" style={styles.subtitle}>
            {t('subtitle.all')}
          </Text>
          <NotificationPreferencesList
            notificationCategory="ALL"
            initialSettings={{ ...channels, pushNotification: channels.pushNotification && !isPushDenied }}
          />
        </>
      )}
      <NotificationPermissionModal
        visible={isModalVisible}
        onAllow={allow}
        onSkip={() => setModalVisible(false)}
      />
    </RootView>
  );
};

const styles = StyleSheet.create({ subtitle: { marginBottom: spacing.standard } });

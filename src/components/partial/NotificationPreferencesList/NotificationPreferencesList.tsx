import { links } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { usePending } from '#/components/partial/usePending';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';
import {
  channelChange,
  type NotificationCategory,
  type NotificationPreferenceOption,
  readChannels,
} from '#/core/push/channels';
import { FIND_CREATE_NOTIFICATION_PREFERENCES, UPDATE_NOTIFICATION_PREFERENCE } from '#/core/push/push.host';
import { forHolder } from '#/core/session/holder';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { NotificationPreferencesListItem } from './NotificationPreferencesListItem';
import { useDeviceRegistrationSync } from './useDeviceRegistrationSync';
import { useFailureToast } from './useFailureToast';

/** Only `push` and `email` have a row. */
type RowFlags = Partial<Record<'email' | 'sms' | 'push' | 'phone', boolean>>;

export interface NotificationPreferencesListProps {
  notificationCategory: NotificationCategory;
  /** Read once, when the list mounts. */
  initialSettings: NotificationPreferenceOption;
  disableSettings?: RowFlags;
  hideSettings?: RowFlags;
}

/** The push row mirrors the device's permission, the e-mail row the preference on the server. */
export const NotificationPreferencesList = ({
  notificationCategory,
  initialSettings,
  disableSettings = {},
  hideSettings = {},
}: NotificationPreferencesListProps) => {
  const { t } = useTranslation('partial-NotificationPreferencesList');
  const dispatch = useThunkDispatch();
  const showFailure = useFailureToast();
  const isPushGranted = useSelector(selectors.permissionSelector) === 'granted';
  const [isEmailOn, setEmailOn] = useState(initialSettings.emailNotification);
  const pushSaving = usePending();
  const emailSaving = usePending();
  useDeviceRegistrationSync(initialSettings.pushNotification);

  const reloadEmail = async () => {
    const { data } = await hostClient.query({
      query: FIND_CREATE_NOTIFICATION_PREFERENCES,
      fetchPolicy: 'network-only',
    });
    const preferences = data?.viewer?.user?.notificationPreference;
    if (preferences) setEmailOn(readChannels(preferences, notificationCategory).emailNotification);
  };

  const requestPush = async () => {
    const { payload: permission } = await dispatch(actions.requestPermission());
    if (permission !== 'granted') void links.openSettings();
    // The request also turns e-mail on at the server, whatever the patient chose in the prompt.
    await forHolder(reloadEmail()).catch(showFailure);
  };

  const saveEmail = async (isOn: boolean) => {
    setEmailOn(isOn);
    try {
      const { data } = await hostClient.mutate({
        mutation: UPDATE_NOTIFICATION_PREFERENCE,
        variables: { input: channelChange(notificationCategory, 'emailNotification', isOn) },
      });
      throwIfRefused(data?.updateNotificationPreference);
    } catch (error) {
      setEmailOn(!isOn);
      showFailure(error);
    }
  };

  // Both rows write the e-mail preference, so only one change may be pending at a time.
  const isSaving = pushSaving.isPending || emailSaving.isPending;

  const pressPush = () => {
    if (isPushGranted) void links.openSettings();
    else if (!isSaving) void pushSaving.track(requestPush());
  };

  const pressEmail = () => {
    if (!isSaving) void emailSaving.track(saveEmail(!isEmailOn));
  };

  return (
    <>
      {!hideSettings.push && (
        <NotificationPreferencesListItem
          preferenceName={t('preference.push')}
          value={isPushGranted}
          disabled={disableSettings.push}
          saving={pushSaving.isPending}
          onPress={pressPush}
        />
      )}
      {!hideSettings.email && (
        <NotificationPreferencesListItem
          preferenceName={
            disableSettings.email
              ? `${t('preference.email')} ${t('preference.required')}`
              : t('preference.email')
          }
          value={isEmailOn}
          disabled={disableSettings.email}
          saving={emailSaving.isPending}
          onPress={pressEmail}
        />
      )}
    </>
  );
};

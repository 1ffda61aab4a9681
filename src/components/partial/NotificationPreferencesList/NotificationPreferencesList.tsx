import { links, untilUserLeaves } from '@wren/device';
import { isUnclear, sendOnce, useWrite } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';
import {
  channelChange,
  type NotificationCategory,
  type NotificationPreferenceOption,
  readChannels,
} from '#/core/push/channels';
import { updatePreferences } from '#/core/push/preferences';
import { FIND_CREATE_NOTIFICATION_PREFERENCES } from '#/core/push/push.host';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { NotificationPreferencesListItem } from './NotificationPreferencesListItem';
import { useDeviceRegistrationSync } from './useDeviceRegistrationSync';
import { useErrorMessageToast } from './useErrorMessageToast';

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
  const showFailure = useErrorMessageToast();
  const isPushGranted = useSelector(selectors.permissionSelector) === 'granted';
  const [isEmailOn, setEmailOn] = useState(initialSettings.emailNotification);
  const push = useWrite();
  const email = useWrite();
  useDeviceRegistrationSync(initialSettings.pushNotification);

  const readEmail = async () => {
    const { data } = await hostClient.query({
      query: FIND_CREATE_NOTIFICATION_PREFERENCES,
      fetchPolicy: 'network-only',
    });
    const preferences = data?.viewer?.user?.notificationPreference;
    if (!preferences) throw new Error('The response has no preferences');
    return readChannels(preferences, notificationCategory).emailNotification;
  };

  const requestPush = async () => {
    const { payload: permission } = await dispatch(actions.requestPermission());
    // The request also turns e-mail on at the server, whatever the patient chose in the prompt.
    await untilUserLeaves(readEmail()).then(setEmailOn, showFailure);
    return permission;
  };

  const saveEmail = (isOn: boolean) => {
    const change = channelChange(notificationCategory, 'emailNotification', isOn);
    return sendOnce(JSON.stringify(change), {
      send: async () => {
        const { data } = await updatePreferences(change);
        throwIfRefused(data?.updateNotificationPreference);
        return true;
      },
      find: async () => (await readEmail()) === isOn || undefined,
    });
  };

  // Both rows write the e-mail preference, so only one change may be pending at a time.
  const isSaving = push.isWriting || email.isWriting;

  const pressPush = () => {
    if (isPushGranted) return void links.openSettings();
    if (isSaving) return;
    void push.write(requestPush, {
      onFailure: error => showFailure(error),
      goOn: permission => permission !== 'granted' && links.openSettings(),
    });
  };

  const pressEmail = () => {
    if (isSaving) return;
    const isOn = !isEmailOn;
    setEmailOn(isOn);
    void email.write(() => saveEmail(isOn), {
      onFailure: (error, hasLeft) => {
        setEmailOn(!isOn);
        if (isUnclear(error)) showFailure(new Error(t('emailUnclear')));
        else showFailure(hasLeft ? new Error(t('emailNotSaved')) : error);
      },
    });
  };

  return (
    <>
      {!hideSettings.push && (
        <NotificationPreferencesListItem
          preferenceName={t('preference.push')}
          value={isPushGranted}
          disabled={disableSettings.push}
          saving={push.isWriting}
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
          saving={email.isWriting}
          onPress={pressEmail}
        />
      )}
    </>
  );
};

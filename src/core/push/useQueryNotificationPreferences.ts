import { useLazyQuery } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { whenPreferencesWritten } from './preferences';
import { FIND_CREATE_NOTIFICATION_PREFERENCES } from './push.host';

export const useQueryNotificationPreferences = () =>
  useLazyQuery(FIND_CREATE_NOTIFICATION_PREFERENCES, { fetchPolicy: 'cache-and-network' });

/**
 * Sends the query whenever the screen gains focus, after a change that is still under way. A failure of `reload` is in
 * `error`.
 */
export const useLoadPreferencesOnFocus = () => {
  const [send, { data, error, loading, called }] = useQueryNotificationPreferences();
  const reload = useCallback(
    () =>
      void whenPreferencesWritten()
        .then(() => send())
        .catch(() => {}),
    [send],
  );
  useFocusEffect(reload);

  return {
    preferences: data?.viewer?.user?.notificationPreference,
    isLoading: loading || !called,
    error,
    reload,
  };
};

/*
 * Shows the push permission and token held in the store, and keeps the permission in step with the
 * system. Mounting checks the permission and loads the token, and the permission is checked again
 * when the app becomes active. The results come back through the selectors, and permission and
 * token together decide which buttons appear.
 */
import { clipboard, crashLog, links } from '@wren/device';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';
import { Button, Text } from '#/components/base';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { Panel } from './Panel';

/**
 * A failure to open the settings is recorded, so it doesn't end as an unhandled rejection.
 */
const openSettings = () => links.openSettings().catch(crashLog.recordError);

/** Shows the push permission and the device token, and requests or abandons them. */
export const PushDebugger = () => {
  const dispatch = useThunkDispatch();
  const permission = useSelector(selectors.permissionSelector);
  const token = useSelector(selectors.tokenSelector);
  // 'denied' can be requested again even with a token, and 'granted' without a token can too.
  // 'blocked' never can, so the link to the settings is shown instead.
  const canRequest = permission === 'denied' || (!token && permission !== 'blocked');

  useEffect(() => {
    void dispatch(actions.checkPermission());
    void dispatch(actions.loadToken());
    // The permission may have been changed in the system settings meanwhile.
    const subscription = AppState.addEventListener('change', state => {
      // The event also fires when the app goes to the background, hence the test for 'active'.
      if (state === 'active') void dispatch(actions.checkPermission());
    });
    // Without this, a listener would stay behind after each unmount and keep dispatching.
    return () => subscription.remove();
  }, [dispatch]);

  return (
    <Panel>
      <Text variant="title3">Push permission: {permission}</Text>
      <Button variant="tertiary" title="Copy push token" onPress={() => clipboard.copy(token ?? '')} />
      <Text>Push token: {token}</Text>
      {permission === 'blocked' && (
        <Text>
          Authorization denied! Please re-enable authorization in{' '}
          <Text color="brandPrimary" textDecoration="underline" role="link" onPress={openSettings}>
            system settings
          </Text>
        </Text>
      )}
      {canRequest && (
        <Button
          variant="tertiary"
          title="Enable Push Notifications"
          onPress={() => dispatch(actions.requestPermission())}
        />
      )}
      {Boolean(token) && permission === 'granted' && (
        <Button
          variant="tertiary"
          title="Abandon Push Permissions"
          onPress={() => dispatch(actions.abandonPermission())}
        />
      )}
    </Panel>
  );
};

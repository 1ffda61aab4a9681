import { appInfo, type WebFrameHandle } from '@wren/device';
import { type RefObject, useMemo, useRef } from 'react';
import { useApp } from '../../contract';

/**
 * Passes the app's session to a care group page: it is put into the page's session storage, and the page is
 * notified once. `WebFrame` keeps it from pages of any other origin.
 */
export const useSignInHandOff = (
  frame: RefObject<WebFrameHandle | null>,
  { announcesEveryLoad = false } = {},
) => {
  const { appContext, authObject, version } = useApp();
  const { lastAuthUser, authToken, accessToken, refreshToken } = authObject;
  const isDone = useRef(false);

  const webSignInHandoff = JSON.stringify({
    lastAuthUser,
    idToken: authToken,
    accessToken,
    refreshToken,
    appContext,
  });
  const sessionItems = useMemo(() => ({ wrnCognito: webSignInHandoff }), [webSignInHandoff]);

  const announce = () => {
    if (isDone.current && !announcesEveryLoad) return;
    isDone.current = true;
    const from = { sender: appInfo.platform, timeStamp: String(Date.now()) };
    frame.current?.post({ event: 'autoSignIn', ...from });
    frame.current?.post({ body: { version }, event: 'onInit', ...from });
  };

  return { sessionItems, announce };
};

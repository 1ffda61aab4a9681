import { appInfo, type WebFrameHandle } from '@wren/device';
import { type RefObject, useMemo, useRef } from 'react';
import { useApp } from '../../contract';

/**
 * Lends the app's sign-in to a page of the care group: the page finds it in its session storage and is told so once.
 * The frame sees to it that no page of another origin gets any of this.
 */
export const useSignInHandOff = (
  frame: RefObject<WebFrameHandle | null>,
  { announcesEveryLoad = false } = {},
) => {
  const { appContext, authObject, version } = useApp();
  const { lastAuthUser, authToken, accessToken, refreshToken } = authObject;
  const isDone = useRef(false);

  const session = JSON.stringify({
    lastAuthUser,
    idToken: authToken,
    accessToken,
    refreshToken,
    appContext,
  });
  const sessionItems = useMemo(() => ({ wrnCognito: session }), [session]);

  const announce = () => {
    if (isDone.current && !announcesEveryLoad) return;
    isDone.current = true;
    const from = { sender: appInfo.platform, timeStamp: String(Date.now()) };
    frame.current?.post({ event: 'autoSignIn', ...from });
    frame.current?.post({ body: { version }, event: 'onInit', ...from });
  };

  return { sessionItems, announce };
};

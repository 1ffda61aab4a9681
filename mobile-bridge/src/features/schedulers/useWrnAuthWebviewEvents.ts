/*
 * Turns the patient's tokens into a session item and returns a function that posts the sign-in
 * messages, which the caller runs after each page load.
 */
import type { WebFrameHandle } from '@wren/device';
import { type RefObject, useMemo } from 'react';
import { Platform } from 'react-native';
import { useApp } from '../../contract';

/**
 * Capitalizes the first letter, so "android" becomes "Android" and "ios" becomes "Ios".
 */
const sender = Platform.OS.replace(/^./, first => first.toUpperCase());

/**
 * Signs the patient in to each page of the primary-care scheduler. Without a token a page is left untouched.
 */
export const useWrnAuthWebviewEvents = (frame: RefObject<WebFrameHandle | null>) => {
  const { authObject, version } = useApp();
  const { authToken: idToken, accessToken, refreshToken, lastAuthUser } = authObject;
  const wrnCognito = idToken && JSON.stringify({ idToken, accessToken, refreshToken, lastAuthUser });
  // The key is a string, so unchanged tokens keep the same object from one render to the next.
  const sessionItems = useMemo(() => (wrnCognito ? { wrnCognito } : undefined), [wrnCognito]);

  const post = (event: string, body: object) =>
    frame.current?.post({ event, body, sender, timeStamp: Date.now() });
  const signIn = () => {
    if (!wrnCognito) return;
    post('autoSignIn', {});
    post('onInit', { version });
  };

  return { sessionItems, signIn };
};

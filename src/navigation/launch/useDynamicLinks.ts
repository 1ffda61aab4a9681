import { alerts, interactionAnalytics, links, webSession } from '@wren/device';
import i18next from 'i18next';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { AnalyticsEvent } from '../../core/analytics/interactionEvents';
import { jump } from '../../core/routing';
import type { store } from '../../core/store';
import { actions, selectors } from '../../core/store/auth';
import { readLink } from './readLink';

const PAUSE_BEFORE_SIGN_IN = 500;

const logLink = (dynamic_link_type: string) =>
  void interactionAnalytics.logEvent(AnalyticsEvent.DYNAMIC_LINK, { dynamic_link_type });

const askForPress = () => {
  const t = i18next.getFixedT(null, 'hook-useDynamicLinks');
  return new Promise<boolean>(resolve =>
    alerts.show(t('signIn.title'), t('signIn.message'), [
      { text: t('signIn.cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('signIn.confirm'), onPress: () => resolve(true) },
    ]),
  );
};

/** Follows the links that open the app. Until `isOpen`, they wait in the order in which they came. */
export const useDynamicLinks = (isOpen: boolean) => {
  const { dispatch, getState } = useStore() as typeof store;
  const waiting = useRef<string[]>([]);

  /** The link goes on once somebody has signed in for it, and is forgotten with a sign-in that is given up. */
  const signInFor = async (address: string) => {
    // Nothing of an earlier sign-in may cover this one or what follows it.
    jump('Dashboard');
    await new Promise(resolve => setTimeout(resolve, PAUSE_BEFORE_SIGN_IN));
    if (!webSession.canOpen() && !(await askForPress())) return;
    if (await dispatch(actions.logIn())) arrive(address);
  };

  const follow = (address: string) => {
    const isSignedIn = selectors.isAuthenticatedSelector(getState());
    const link = readLink(address);
    if (!link) return;
    if (!isSignedIn && link.kind !== 'resetPassword') void signInFor(address);
    else if (!isSignedIn) {
      logLink(link.kind);
      jump('ConfirmForgotPassword', { token: link.code });
    } else if (link.kind === 'emailVerification') {
      logLink(link.kind);
      jump('OnboardingEmailVerification', { code: link.code });
    }
  };

  const arrive = useEffectEvent((address: string) => {
    if (isOpen) follow(address);
    else waiting.current.push(address);
  });

  const followWaiting = useEffectEvent(() => {
    for (const address of waiting.current.splice(0)) follow(address);
  });

  useEffect(() => {
    links.initial().then(
      address => address && arrive(address),
      () => {},
    );
    return links.subscribe(address => arrive(address));
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    // Whoever has just signed out is first led home.
    const timer = setTimeout(() => followWaiting());
    return () => clearTimeout(timer);
  }, [isOpen]);
};

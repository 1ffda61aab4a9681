import { alerts, interactionAnalytics, links, pause, webSession } from '@wren/device';
import i18next from 'i18next';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { AnalyticsEvent } from '#/core/analytics/interactionEvents';
import { jump } from '#/core/routing';
import type { store } from '#/core/store';
import { actions, selectors } from '#/core/store/auth';
import { readLink } from './readLink';

const PAUSE_BEFORE_SIGN_IN = 500;

const logLink = (dynamic_link_type: string) =>
  void interactionAnalytics.logEvent(AnalyticsEvent.DYNAMIC_LINK, { dynamic_link_type });

const confirm = (step: 'signIn' | 'signOut') => {
  const t = i18next.getFixedT(null, 'hook-useDynamicLinks');
  return new Promise<boolean>(resolve =>
    alerts.show(
      t(`${step}.title`),
      t(`${step}.message`),
      [
        { text: t(`${step}.cancel`), style: 'cancel', onPress: () => resolve(false) },
        { text: t(`${step}.confirm`), onPress: () => resolve(true) },
      ],
      { isAboveLock: true },
    ),
  );
};

/** Handles deep links. They are queued in order until `isOpen`. */
export const useDynamicLinks = ({ isOpen, isLocked }: { isOpen: boolean; isLocked: boolean }) => {
  const { dispatch, getState } = useStore() as typeof store;
  const waiting = useRef<string[]>([]);

  /** The link resumes after the sign-in, and is dropped if the sign-in is abandoned. */
  const signInFor = async (address: string) => {
    // Close any earlier sign-in screens, which would cover this one or the link's target.
    jump('Dashboard');
    await pause(PAUSE_BEFORE_SIGN_IN);
    if (!webSession.canOpen() && !(await confirm('signIn'))) return;
    if (await dispatch(actions.logIn())) arrive(address);
  };

  const follow = (address: string) => {
    const isSignedIn = selectors.isAuthenticatedSelector(getState());
    const link = readLink(address);
    if (!link) return;
    if (!isSignedIn && link.kind === 'resetPassword') {
      logLink(link.kind);
      jump('ConfirmForgotPassword', { token: link.code });
    } else if (!isSignedIn) void signInFor(address);
    else if (link.kind === 'emailVerification') {
      logLink(link.kind);
      jump('OnboardingEmailVerification', { code: link.code });
    }
  };

  /** Only a guest can reset a password, so a patient who can't unlock the app is offered to sign out. */
  const offerSignOut = useEffectEvent(async (addresses: string[]) => {
    const resetLink = addresses.findLast(address => readLink(address)?.kind === 'resetPassword');
    if (!isLocked || !resetLink || !(await confirm('signOut'))) return;
    waiting.current = [resetLink];
    await dispatch(actions.clearAuth());
    jump('Dashboard');
  });

  const arrive = useEffectEvent((address: string) => {
    if (isOpen) return follow(address);
    waiting.current.push(address);
    void offerSignOut([address]);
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
    if (isLocked) void offerSignOut(waiting.current);
  }, [isLocked]);

  useEffect(() => {
    if (!isOpen) return;
    // Deferred, so that the navigation home after a sign-out happens first.
    const timer = setTimeout(() => followWaiting());
    return () => clearTimeout(timer);
  }, [isOpen]);
};

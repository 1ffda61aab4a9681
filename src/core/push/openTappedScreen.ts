import { container, isThere, jump, type Routes } from '#/core/routing';

/** Screens that need neither params nor the steps before them. A notification can open no other. */
const SCREENS = [
  'AccountSettings',
  'AthenaBilling',
  'BottomTabs',
  'CaregiverAccessStack',
  'Dashboard',
  'DecisionFlow',
  'FaqHome',
  'FaqStack',
  'FeedbackHome',
  'FeedbackStack',
  'HomeStack',
  'LegacyMessages',
  'Messages',
  'MyHealthHome',
  'NotificationSettingsHome',
  'NotificationSettingsStack',
  'ProfileHome',
  'ProfileStack',
  'SecureMessagingMailboxStack',
  'SecureMessagingStack',
  'SetAddress',
  'UrgentCareFacilities',
] as const satisfies (keyof Routes)[];

/** The messages tab appears when its flag has loaded, which takes up to 3 s. */
const LONGEST_WAIT = 5000;

/**
 * Opens the screen that a tapped notification names, or home if there is no such screen. Returns a function that
 * stops waiting for it.
 */
export const openTappedScreen = (name: string) => {
  const screen = SCREENS.find(known => known === name) ?? 'Dashboard';
  let stopListening = () => {};

  const open = () => {
    if (isThere(screen)) return jump(screen);
    const start = container.getCurrentRoute()?.key;
    stopListening = container.addListener('state', () => {
      const hasMovedOn = container.getCurrentRoute()?.key !== start;
      if (hasMovedOn || isThere(screen)) stop();
      if (!hasMovedOn && isThere(screen)) jump(screen);
    });
    timer = setTimeout(stop, LONGEST_WAIT);
  };
  const stop = () => {
    clearTimeout(timer);
    stopListening();
  };

  // Deferred, so that the tabs are there at launch, and the navigation home after unlocking happens first.
  let timer = setTimeout(open);
  return stop;
};

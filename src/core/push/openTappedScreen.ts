import { container, isThere, jumpUnchecked, type Routes } from '#/core/routing';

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

/** Whichever messages tab the patient has. */
const MESSAGES_TABS: (keyof Routes)[] = ['Messages', 'LegacyMessages'];

/** The messages tab appears when its flag has loaded, which takes up to 3 s. */
const LONGEST_WAIT = 5000;

/**
 * Opens the screen that a tapped notification names, or home if there is no such screen. Returns a function that
 * stops waiting for it.
 */
export const openTappedScreen = (name: string) => {
  const named = SCREENS.find(known => known === name) ?? 'Dashboard';
  const findScreen = () => (MESSAGES_TABS.includes(named) ? MESSAGES_TABS : [named]).find(isThere);
  let stopListening = () => {};

  const open = () => {
    const screen = findScreen();
    if (screen) return jumpUnchecked(screen);
    const start = container.getCurrentRoute()?.key;
    stopListening = container.addListener('state', () => {
      const hasMovedOn = container.getCurrentRoute()?.key !== start;
      const added = findScreen();
      if (hasMovedOn || added) stop();
      if (!hasMovedOn && added) jumpUnchecked(added);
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

import type { AlertButton } from './alerts.types';

/** The button that answers an alert which is closed without a choice, if it has one. */
export const cancelButtonOf = (buttons: AlertButton[]) =>
  buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);

import type { AlertButton } from 'react-native';

/** The mock phone's state, for a journey to set and read. */
export const phone = {
  isOnline: true,
  /** Its owner's face is enrolled, and always recognised. */
  hasBiometrics: false,
  allowsNotifications: true,
  /** Those that the phone lists outside the app. */
  notifications: [] as string[],
  /** How often the face was asked for. */
  recognitions: 0,
  /** The data of the notification whose tap starts the app. */
  launchedBy: undefined as Record<string, string> | undefined,
  /** What the user types into the identity provider's pages. */
  signInFields: {} as Record<string, string>,
  /** URLs and files handed to other apps, the file viewer or the share sheet, oldest first. */
  opened: [] as string[],
  /** The pages that Android's browser shows apart from its other tabs. */
  privateTabs: [] as string[],
  /** Set by web pages. */
  cookies: new Set<string>(),
  /** What the viewer shows. On Android it is another app, which ours can't close. */
  fileInViewer: undefined as string | undefined,
  /** The system alerts that are showing. */
  alerts: [] as { title: string; message?: string; buttons?: AlertButton[] }[],
};

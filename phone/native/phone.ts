import type { AlertButton } from 'react-native';

/** The mock phone's state, for a journey to set and read. */
export const phone = {
  isOnline: true,
  /** What the user types into the identity provider's pages. */
  signInFields: {} as Record<string, string>,
  /** URLs and files handed to other apps, the file viewer or the share sheet, oldest first. */
  opened: [] as string[],
  /** Set by web pages. */
  cookies: new Set<string>(),
  /** The system alerts that are showing. */
  alerts: [] as { title: string; message?: string; buttons?: AlertButton[] }[],
};

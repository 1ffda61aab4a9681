import type { AlertButton } from 'react-native';

/** The state of the phone, for a journey to set and to read. */
export const phone = {
  isOnline: true,
  /** What the person types into the identity provider's pages. */
  signInFields: {} as Record<string, string>,
  /** Addresses and files handed to other apps, the file viewer or the share sheet, oldest first. */
  opened: [] as string[],
  /** The system alerts that are showing. */
  alerts: [] as { title: string; message?: string; buttons?: AlertButton[] }[],
};

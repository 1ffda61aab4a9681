import { servingAddress } from '@wren/device';

/** Addresses that a build sets and no host hands over. Without them the sandbox that served the app stands in. */
export const settings = {
  supportMailbox: process.env.EXPO_PUBLIC_SUPPORT_MAILBOX ?? 'support@kestrelhealth.example',
  practicePortal: process.env.EXPO_PUBLIC_ATHENA_PORTAL ?? `${servingAddress}/pages/portal`,
};

import { perWorld, type World } from '../world';

/** A text message or an e-mail that a service sent to somebody. */
export interface Message {
  to: string;
  subject: string;
  text: string;
  /** An app link, as a phone would receive it. */
  link?: { label: string; address: string };
  /** Milliseconds since the epoch. */
  at: number;
}

/** The code in every text message, and in the identity provider's e-mails. */
export const SENT_CODE = '123456';

const APP_LINKS = 'https://app.kestrelhealth.example';

/** Newest first. */
export const messagesOf = perWorld((): Message[] => []);

export const sendTextMessage = (world: World, to: string, text: string) =>
  void messagesOf(world).unshift({ to, subject: 'Text message', text, at: Date.now() });

export const sendEmail = (world: World, email: Omit<Message, 'at'>) =>
  void messagesOf(world).unshift({ ...email, at: Date.now() });

export const appLink = (label: string, path: string) => ({ label, address: APP_LINKS + path });

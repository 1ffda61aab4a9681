/* The records of the telehealth vendor's own secure messages, as the phone's side of the app gives them. */

export interface AWSDKAttachment {
  name: string;
  base64Data: string;
  mimeType: string;
}

export interface AWSDKContact {
  hash: string;
  name: string;
}

export interface AWSDKTopic {
  hash: string;
  name: string;
}

interface FolderEntry {
  hash: string;
  subject: string;
  /** ISO 8601. */
  sentAt: string;
  /** May hold HTML entities. */
  bodyPreview: string;
}

/** Only what was received has a sender, and can be unread. */
export interface AWSDKInboxMessage extends FolderEntry {
  isUnread: boolean;
  senderName: string;
}

export interface AWSDKSentMessage extends FolderEntry {
  recipientNames: string[];
}

export interface AWSDKSentMessageDetails {
  hash: string;
  subject: string;
  sentAt: string;
  senderName: string;
  /** HTML. */
  messageBody: string;
  attachments: AWSDKAttachment[];
}

export interface AWSDKInboxMessageDetails extends AWSDKSentMessageDetails {
  canReply: boolean;
}

/** The phone's own messaging module; nothing where there is none. */
export { telehealthMessages as AmwellMessagingModule } from '@wren/device';

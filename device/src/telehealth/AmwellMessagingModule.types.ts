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
  /** May contain HTML entities. */
  bodyPreview: string;
}

/** Only received messages have a sender and can be unread. */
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

/** `attachmentUri` is the URI of a picked file. */
type Content = [subject: string, html: string, includeHealthSummary: boolean, attachmentUri: string | null];

/** A rejection's `message` can be shown to the patient. */
export interface MessagingOperations {
  getUnreadMessageCount(): Promise<number>;
  /** Newest first. Fewer than `count` entries mean that the folder ends there. */
  getInboxFolder(offset: number, count: number): Promise<AWSDKInboxMessage[]>;
  getSentFolder(offset: number, count: number): Promise<AWSDKSentMessage[]>;
  getContacts(): Promise<AWSDKContact[]>;
  getTopics(): Promise<AWSDKTopic[]>;
  /** Marks the message read. The details follow as an event. */
  getInboxMessageDetails(hash: string): Promise<void>;
  /** The details follow as an event. */
  getSentMessageDetails(hash: string): Promise<void>;
  deleteInboxMessage(hash: string): Promise<void>;
  deleteSentMessage(hash: string): Promise<void>;
  sendMessage(recipientHash: string, topicHash: string, ...content: Content): Promise<void>;
  sendReply(messageHash: string, ...content: Content): Promise<void>;
}

export interface MessagingEvents {
  AmwellMessagingInboxMessageDetailsLoaded: AWSDKInboxMessageDetails;
  AmwellMessagingSentMessageDetailsLoaded: AWSDKSentMessageDetails;
}

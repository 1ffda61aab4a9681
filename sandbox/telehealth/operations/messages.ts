/*
 * Serves the patient's mailbox: folder lists, message details, deletion and sending. The folders
 * are arrays in the account, and entries are found by hash through `withHash`, which refuses an
 * unknown one. Opening a message returns no result; its details travel as an event in the same
 * response. New messages and replies both go through `send`, which adds them to the sent folder.
 */
import { randomUUID } from 'node:crypto';
import { type Call, type Handlers, type MessagingOperations, refuse, type SimulatorFile } from '../contract';
import { type Received, type Sent, topics } from '../samples/messages';

const PREVIEW_WORDS = 20;

/**
 * The order is that of the arguments in the app's call, as `send` takes them apart by position.
 */
type Content = [subject: string, html: string, includeHealthSummary: boolean, file: SimulatorFile | null];

/**
 * The two sending operations are declared again here because they receive the file as a
 * `SimulatorFile`, or null.
 */
interface Operations extends Omit<MessagingOperations, 'sendMessage' | 'sendReply'> {
  sendMessage(recipientHash: string, topicHash: string, ...content: Content): Promise<void>;
  sendReply(messageHash: string, ...content: Content): Promise<void>;
}

/**
 * Never returns undefined, as `refuse` throws. `what` only changes the wording of the error.
 */
const withHash = <Entry extends { hash: string }>(entries: Entry[], hash: string, what = 'message') =>
  entries.find(entry => entry.hash === hash) ?? refuse('NOT_FOUND', `This ${what} could not be found.`);

/** The preview keeps the body's HTML entities, as the vendor's does. */
const entryOf = ({ hash, subject, sentAt, messageBody }: Received | Sent) => ({
  hash,
  subject,
  sentAt,
  bodyPreview: messageBody
    .replace(/<[^>]*>/g, ' ')
    .trim()
    .split(/\s+/)
    .slice(0, PREVIEW_WORDS)
    .join(' '),
});

/**
 * Picks the fields for the app one by one, so that others, such as `isUnread` or `replyTo`, stay
 * out of the event.
 */
const detailsOf = ({ hash, subject, sentAt, senderName, messageBody, attachments }: Received | Sent) => ({
  hash,
  subject,
  sentAt,
  senderName,
  messageBody,
  attachments,
});

/**
 * `withHash` must run first: for an unknown hash `indexOf` would give -1, and `splice` would then
 * remove the last message.
 */
const remove = (folder: (Received | Sent)[], hash: string) => {
  folder.splice(folder.indexOf(withHash(folder, hash)), 1);
};

/**
 * Callers look up the recipient beforehand and pass it in the envelope; this checks the content,
 * so nothing is stored when either is refused.
 */
const send = (
  { patient, account }: Call,
  envelope: Pick<Sent, 'recipientNames' | 'topic' | 'replyTo'>,
  [subject, messageBody, includesHealthSummary, file]: Content,
) => {
  if (!subject || !messageBody) refuse('INVALID_MESSAGE', 'A message needs a subject and a text.');
  // Added at the front, since `getSentFolder` pages from the start of the array and so shows the
  // newest first.
  account.sent.unshift({
    ...envelope,
    hash: randomUUID(),
    sentAt: new Date().toISOString(),
    senderName: [patient.firstName, patient.lastName].join(' ').trim(),
    subject,
    messageBody,
    includesHealthSummary,
    attachments: file ? [file] : [],
  });
};

export const messageOperations: Handlers<Operations> = {
  getUnreadMessageCount: ({ account }) => account.inbox.filter(({ isUnread }) => isUnread).length,
  // Pages by position: offset 20 and count 10 give entries 20 to 29. Past the end the list is
  // shorter or empty.
  getInboxFolder: ({ account }, offset, count) =>
    account.inbox
      .slice(offset, offset + count)
      .map(message => ({ ...entryOf(message), isUnread: message.isUnread, senderName: message.senderName })),
  getSentFolder: ({ account }, offset, count) =>
    account.sent
      .slice(offset, offset + count)
      .map(message => ({ ...entryOf(message), recipientNames: message.recipientNames })),
  getContacts: ({ account }) => account.contacts,
  getTopics: () => topics,
  getInboxMessageDetails: ({ account, response }, hash) => {
    const message = withHash(account.inbox, hash);
    // Opening a message is what marks it as read, and so lowers the unread count.
    message.isUnread = false;
    const payload = { ...detailsOf(message), canReply: message.canReply };
    // The route merges this event into the answer to the same call, so it doesn't pass through the
    // event log.
    response.events = [{ channel: 'AmwellMessagingInboxMessageDetailsLoaded', payload }];
  },
  getSentMessageDetails: ({ account, response }, hash) => {
    const payload = detailsOf(withHash(account.sent, hash));
    response.events = [{ channel: 'AmwellMessagingSentMessageDetailsLoaded', payload }];
  },
  deleteInboxMessage: ({ account }, hash) => remove(account.inbox, hash),
  deleteSentMessage: ({ account }, hash) => remove(account.sent, hash),
  // Only the patient's contacts can be written to. A contact is added when a visit with the
  // provider finishes.
  sendMessage: (call, recipientHash, topicHash, ...content) => {
    const recipient = withHash(call.account.contacts, recipientHash, 'provider');
    send(
      call,
      { recipientNames: [recipient.name], topic: withHash(topics, topicHash, 'topic').name },
      content,
    );
  },
  // A reply goes to the sender of the inbox message, who needn't be a contact, and has no topic.
  sendReply: (call, messageHash, ...content) => {
    const { canReply, senderName } = withHash(call.account.inbox, messageHash);
    if (!canReply) refuse('REPLY_NOT_ALLOWED', 'This message can’t be answered.');
    send(call, { recipientNames: [senderName], replyTo: messageHash }, content);
  },
};

import type { MessagingEvents, MessagingOperations } from './AmwellMessagingModule.types';
import { eventsOf, operationsOf } from './connection';

/** The vendor's secure messages, for the patient whom `AmwellModule` signed in. */
export const AmwellMessagingModule = {
  ...eventsOf<MessagingEvents>('AmwellMessagingModule'),
  ...operationsOf<MessagingOperations>()('AmwellMessagingModule', [
    'getUnreadMessageCount',
    'getInboxFolder',
    'getSentFolder',
    'getContacts',
    'getTopics',
    'getInboxMessageDetails',
    'getSentMessageDetails',
    'deleteInboxMessage',
    'deleteSentMessage',
    'sendMessage',
    'sendReply',
  ]),
};

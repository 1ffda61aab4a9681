import { AmwellMessagingModule, type AWSDKInboxMessage, type AWSDKSentMessage } from '@wren/device';
import type { Mailbox } from '#/core/routing';

export type FolderEntry = AWSDKInboxMessage | AWSDKSentMessage;

export const readFolder = (mailbox: Mailbox, offset: number, count: number): Promise<FolderEntry[]> => {
  const { getInboxFolder, getSentFolder } = AmwellMessagingModule;
  return (mailbox === 'inbox' ? getInboxFolder : getSentFolder)(offset, count);
};

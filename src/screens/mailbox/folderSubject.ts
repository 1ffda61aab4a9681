import type { Mailbox } from '#/core/routing';

/** The `useWrite` subject of a folder's changes. Loading the folder waits for them. */
export const folderSubject = (mailbox: Mailbox) => `secure messages ${mailbox}`;

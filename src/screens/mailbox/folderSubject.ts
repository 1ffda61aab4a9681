import type { Mailbox } from '#/core/routing';

/** The `useWrite` subject of a folder: it is read once what changes it has ended. */
export const folderSubject = (mailbox: Mailbox) => `secure messages ${mailbox}`;

/*
 * Opens drafts as mailto links and the inbox as a page of the server, ignoring the chooser's
 * texts.
 */
import { links } from './links.web';
import type { Mail } from './mail.types';
import { mailtoUrl } from './mailtoUrl';
import { serverUrl } from './world.web';

export const mail: Mail = {
  write: letter => links.open(mailtoUrl(letter)),
  openInbox: () => links.open(`${serverUrl}/pages/inbox`),
};

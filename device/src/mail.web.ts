import { letterAddress } from './letterAddress';
import { links } from './links.web';
import type { Mail } from './mail.types';
import { servingAddress } from './world.web';

export const mail: Mail = {
  write: letter => links.open(letterAddress(letter)),
  openInbox: () => links.open(`${servingAddress}/pages/inbox`),
};

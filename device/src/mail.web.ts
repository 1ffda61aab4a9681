import { letterAddress } from './letterAddress';
import { links } from './links.web';
import type { Mail } from './mail.types';

export const mail: Mail = { write: letter => links.open(letterAddress(letter)) };

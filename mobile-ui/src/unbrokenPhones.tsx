import type { ReactNode } from 'react';
import { PHONE } from './phonePattern';

/** Keeps the phone numbers of a text from breaking over two lines. */
export const unbrokenPhones = (text: string): ReactNode =>
  text
    .split(PHONE)
    .map((part, index) => (index % 2 ? part.replaceAll(' ', '\u00a0') : part))
    .join('');

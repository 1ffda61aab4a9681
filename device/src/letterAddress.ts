import type { Letter } from './mail.types';

const inWords = ({ subject, body }: Letter) =>
  `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;

/** The address that opens the letter in the phone's own choice of a mail app. */
export const letterAddress = (letter: Letter) => `mailto:${letter.to}?${inWords(letter)}`;

/** The same for an app that is asked by its own name. */
export const letterAddressIn = (app: string, letter: Letter) =>
  `${app}?to=${encodeURIComponent(letter.to)}&${inWords(letter)}`;

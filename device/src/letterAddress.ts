import type { Letter } from './mail.types';

const inWords = ({ subject, body }: Letter) =>
  `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;

/** The mailto URL for the default mail app. */
export const letterAddress = (letter: Letter) => `mailto:${letter.to}?${inWords(letter)}`;

/** The same for a specific app's URL scheme. */
export const letterAddressIn = (app: string, letter: Letter) =>
  `${app}?to=${encodeURIComponent(letter.to)}&${inWords(letter)}`;

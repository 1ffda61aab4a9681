import type { Letter } from './mail.types';

const queryOf = ({ subject, body }: Letter) =>
  `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;

/** The mailto URL for the default mail app. */
export const mailtoUrl = (letter: Letter) => `mailto:${letter.to}?${queryOf(letter)}`;

/** The same for a specific app's URL scheme. */
export const mailAppUrl = (app: string, letter: Letter) =>
  `${app}?to=${encodeURIComponent(letter.to)}&${queryOf(letter)}`;

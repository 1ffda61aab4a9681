/** Strips the tags from an HTML string. */
export const parseHtmlString = (text: string) =>
  text
    .replace(/<\/?[^>]+(>|$)/g, '')
    .replace(/^\s*[\r\n]/, '')
    .replace(/[\r\n]\s*$/, '');

export const toSentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

export const toTitleCase = (text: string) =>
  text
    .toLowerCase()
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

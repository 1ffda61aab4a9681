const LONGEST = 100;

/**
 * A name for a file whose title comes from outside: one plain name, never a path, never empty or hidden, with this
 * ending if it consists of letters and digits, else with "bin".
 */
export const safeFileName = (title: string, givenEnding: string) => {
  const ending = /^[a-z\d]{1,16}$/i.test(givenEnding) ? givenEnding.toLowerCase() : 'bin';
  const name = title
    .normalize('NFC')
    .replace(new RegExp(`\\.${ending}$`, 'i'), '')
    .replace(/[\p{C}/\\?%*:|"<>]/gu, '')
    .replace(/\s+/g, ' ')
    .replace(/^[\s.]+|[\s.]+$/g, '');
  const short = [...name].slice(0, LONGEST).join('').trim();
  return `${short || 'Document'}.${ending}`;
};

const LONGEST = 100;

/**
 * Builds a file name from an untrusted title: never a path, empty or hidden. The extension falls back to
 * "bin" unless it is alphanumeric.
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

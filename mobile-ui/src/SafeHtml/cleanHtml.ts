const BREAK = '<br/>';

/**
 * Tidies the body of a message from the telehealth vendor: removes its mail header lines and the line breaks around
 * the text. It doesn't sanitize; `SafeHtml` does.
 */
export const cleanHtml = (html: string) => {
  const lines = html
    .replace(/<br\s*\/?>/gi, BREAK)
    .replace(/<b>(From|Sent|Subject):<\/b>.*?<br\/>/gi, '')
    .split(BREAK);
  const first = lines.findIndex(line => line.trim());
  const last = lines.findLastIndex(line => line.trim());
  const body = lines.slice(first, last + 1).join(BREAK);
  const trimmed = first > 0 ? body.trimStart() : body;
  return last < lines.length - 1 ? trimmed.trimEnd() : trimmed;
};

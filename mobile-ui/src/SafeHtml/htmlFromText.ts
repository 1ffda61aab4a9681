const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Escapes plain text as HTML, keeping its line breaks. */
export const htmlFromText = (text: string) =>
  text.replace(/[&<>"']/g, sign => references[sign]).replace(/\r?\n/g, '<br>');

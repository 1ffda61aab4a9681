const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Typed text as markup that shows just that text, line for line. */
export const htmlFromText = (text: string) =>
  text.replace(/[&<>"']/g, sign => references[sign]).replace(/\r?\n/g, '<br>');

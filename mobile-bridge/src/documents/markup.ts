/** A piece of a page. */
export class Markup {
  constructor(readonly text: string) {}
}

type Value = Markup | string | null | undefined | Value[];

const ESCAPED: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const write = (value: Value): string => {
  if (value instanceof Markup) return value.text;
  if (Array.isArray(value)) return value.map(write).join('');
  return (value ?? '').replace(/[&<>"']/g, sign => ESCAPED[sign]);
};

/** Whatever is put into the page shows as it was written, never as markup, unless it is a piece of the page itself. */
export const html = ({ raw }: TemplateStringsArray, ...values: Value[]) =>
  new Markup(String.raw({ raw }, ...values.map(write)));

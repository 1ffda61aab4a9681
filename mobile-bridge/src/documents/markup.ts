/** HTML that is safe to insert as it is. */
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

/** Escapes every interpolated value unless it is `Markup`. */
export const html = ({ raw }: TemplateStringsArray, ...values: Value[]) =>
  new Markup(String.raw({ raw }, ...values.map(write)));

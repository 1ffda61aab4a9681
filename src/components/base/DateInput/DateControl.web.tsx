import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { defaultTheme } from '#/components/theme';
import type { DateControlProps } from './DateDialog.types';

/** The HTML input type for each mode, and the format of its value. */
const fields = {
  date: { type: 'date', pattern: 'yyyy-MM-dd' },
  time: { type: 'time', pattern: 'HH:mm' },
  datetime: { type: 'datetime-local', pattern: "yyyy-MM-dd'T'HH:mm" },
} as const;

export const DateControl = ({ title, mode, value, minimumDate, maximumDate, onChange }: DateControlProps) => {
  const { type, pattern } = fields[mode];
  const write = (date?: Date) => date && format(date, pattern);

  return (
    <input
      type={type}
      aria-label={title}
      // biome-ignore lint/a11y/noAutofocus: the field is what the dialog was opened for
      autoFocus
      required
      defaultValue={write(value)}
      min={write(minimumDate)}
      max={write(maximumDate)}
      onChange={({ target }) =>
        onChange(target.validity.valid ? parse(target.value, pattern, value) : undefined)
      }
      style={style}
    />
  );
};

const { colors, fontFamilies, fontSizes, spacing } = defaultTheme;

const style = {
  boxSizing: 'border-box',
  width: '100%',
  height: 52,
  paddingInline: spacing.standard,
  border: `1.5px solid ${colors.brandPrimary}`,
  borderRadius: 30,
  backgroundColor: colors.brandPrimaryLight,
  color: colors.textPrimary,
  fontFamily: fontFamilies.body1,
  fontSize: fontSizes.body1,
  outline: 'none',
} as const;

import { TextInput, type TextInputProps } from '#/components/base';
import { defaultTheme } from '#/components/theme';
import type { InputProps } from './types';

const inputProps = {
  CURRENCY: { keyboardType: 'numeric' },
  DECIMAL: { keyboardType: 'numeric' },
  EMAIL: { keyboardType: 'email-address', autoComplete: 'email', autoCapitalize: 'none' },
  INTEGER: { keyboardType: 'number-pad' },
  MULTI_LINE_TEXT: {
    multiline: true,
    numberOfLines: 6,
    inputStyle: { minHeight: 4 * defaultTheme.lineHeights.body1 },
  },
  PHONE_NUMBER: { keyboardType: 'phone-pad', autoComplete: 'tel' },
  TEXT: {},
} satisfies Record<string, TextInputProps>;

type TextType = keyof typeof inputProps;

const droppedCharacters: Partial<Record<TextType, RegExp>> = {
  CURRENCY: /[^\d.]/g,
  DECIMAL: /[^\d.]/g,
  INTEGER: /\D/g,
};

export const TextAnswer = ({
  inputType,
  maxLength,
  value,
  onChange,
  disabled,
  accessibilityLabel,
}: InputProps & { inputType: TextType }) => {
  const dropped = droppedCharacters[inputType];

  return (
    <TextInput
      {...inputProps[inputType]}
      aria-label={accessibilityLabel}
      maxLength={maxLength || undefined}
      editable={!disabled}
      value={value ?? ''}
      onChangeText={text => onChange(dropped ? text.replace(dropped, '') : text)}
    />
  );
};

import type { ReactNode } from 'react';
import {
  type Control,
  type FieldPath,
  type FieldValues,
  type UseControllerProps,
  useController,
} from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { InputWrapper, MaskedTextInput, TextInput, type TextInputProps } from '#/components/base';
import type { Mask } from '#/components/base/MaskedTextInput/mask';
import { isAndroid } from '#/core/platform';
import { useBlurAfterPress } from './useBlurAfterPress';

/** An e-mail field's keyboard and autofill. Keyboards add a blank after a suggested address. */
export const EMAIL_INPUT = {
  inputMode: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'email',
  textContentType: 'emailAddress',
  transform: (text: string) => text.trim(),
} as const;

/** React Native translates `address-line1` and `address-line2` to Android's hints for the state and the city. */
export const STREET_AUTOFILL = isAndroid ? 'street-address' : 'address-line1';
export const APARTMENT_AUTOFILL = isAndroid ? 'postal-address-extended' : 'address-line2';

export interface FormTextInputProps<Values extends FieldValues>
  extends Omit<TextInputProps, 'value' | 'style'> {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** For a form without a schema. */
  rules?: UseControllerProps<Values>['rules'];
  /** The visible label and accessible name. */
  label: string;
  /** Rendered after the label, such as the asterisk of a required field. */
  labelMark?: ReactNode;
  accessoryText?: ReactNode;
  mask?: Mask;
  /** Transforms the input before the form stores it. */
  transform?: (text: string) => string;
  style?: StyleProp<ViewStyle>;
}

/** A form-bound text field with its label and error text. */
export const FormTextInput = <Values extends FieldValues>({
  control,
  name,
  rules,
  label,
  labelMark,
  accessoryText,
  mask,
  transform = text => text,
  style,
  ref,
  ...rest
}: FormTextInputProps<Values>) => {
  const { field, fieldState } = useController({ control, name, rules });
  const blur = useBlurAfterPress(field.onBlur);
  const input: TextInputProps = {
    'aria-label': label,
    hasError: fieldState.invalid,
    showErrorIcon: false,
    ...rest,
    // Lets the form focus its first invalid field, which may be scrolled out of view.
    ref: node => {
      field.ref(node);
      if (typeof ref === 'function') ref(node);
      else if (ref) ref.current = node;
    },
    value: field.value ?? '',
    onChangeText: text => field.onChange(transform(text)),
    onBlur: event => {
      blur();
      rest.onBlur?.(event);
    },
  };

  return (
    <InputWrapper
      label={
        labelMark ? (
          <>
            {label}
            {labelMark}
          </>
        ) : (
          label
        )
      }
      accessoryText={accessoryText}
      customError={fieldState.error?.message}
      style={style}
    >
      {mask ? <MaskedTextInput {...input} {...mask} /> : <TextInput {...input} />}
    </InputWrapper>
  );
};

import type { ReactNode } from 'react';
import {
  type Control,
  type FieldPath,
  type FieldValues,
  type UseControllerProps,
  useController,
} from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { InputWrapper, TextInput, type TextInputProps } from '../base';

export interface FormTextInputProps<Values extends FieldValues>
  extends Omit<TextInputProps, 'value' | 'style'> {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** For a form without a schema. */
  rules?: UseControllerProps<Values>['rules'];
  /** Stands above the field, and is spoken for it. */
  label: string;
  /** Follows the label, as the mark of a required field does. */
  labelMark?: ReactNode;
  accessoryText?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A text field of a form, with its label and what is wrong with its text. */
export const FormTextInput = <Values extends FieldValues>({
  control,
  name,
  rules,
  label,
  labelMark,
  accessoryText,
  style,
  ...rest
}: FormTextInputProps<Values>) => {
  const { field, fieldState } = useController({ control, name, rules });

  return (
    <InputWrapper
      label={
        labelMark ? (
          <>
            {label}
            {labelMark}
          </>
        ) : (
          label || undefined
        )
      }
      accessoryText={accessoryText}
      customError={fieldState.error?.message}
      style={style}
    >
      <TextInput
        aria-label={label}
        hasError={fieldState.invalid}
        showErrorIcon={false}
        {...rest}
        value={field.value ?? ''}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
      />
    </InputWrapper>
  );
};

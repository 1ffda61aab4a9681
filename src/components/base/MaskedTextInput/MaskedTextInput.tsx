import { TextInput, type TextInputProps } from '../TextInput';
import { applyMask, type Mask } from './mask';

export type MaskedTextInputProps = Omit<TextInputProps, 'defaultValue'> & Mask;

/** A text field that writes what is typed in a form such as "MM/DD/YYYY". */
export const MaskedTextInput = ({ type, options, value, onChangeText, ...rest }: MaskedTextInputProps) => {
  const mask = { type, options } as Mask;

  return (
    <TextInput
      keyboardType="number-pad"
      {...rest}
      value={value && applyMask(mask, value)}
      onChangeText={text => onChangeText?.(applyMask(mask, text))}
    />
  );
};

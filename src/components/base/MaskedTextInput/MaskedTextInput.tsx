import { useEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { TextInput, type TextInputProps } from '#/components/base/TextInput';
import { editMasked, type Mask, maskIfComplete } from './mask';

export type MaskedTextInputProps = Omit<TextInputProps, 'defaultValue'> & Mask;

/** Phones send the caret with the event; in a browser the input element has it. React Native's types know neither. */
const caretOf = ({ nativeEvent, target }: TextInputChangeEvent) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ??
  (target as { selectionEnd?: number } | undefined)?.selectionEnd;

/** A text field that formats its input with a mask such as "MM/DD/YYYY". */
export const MaskedTextInput = ({
  type,
  options,
  value,
  onChange,
  onChangeText,
  ...rest
}: MaskedTextInputProps) => {
  const mask = { type, options } as Mask;
  const typedCaret = useRef<number>(undefined);
  const [selection, setSelection] = useState<{ start: number; end: number }>();

  // The selection is controlled for one render only, so that the user can move the caret again.
  useEffect(() => {
    if (selection) setSelection(undefined);
  }, [selection]);

  const edit = (typed: string) => {
    const { text, caret } = editMasked(mask, typed, typedCaret.current);
    if (caret !== undefined) setSelection({ start: caret, end: caret });
    onChangeText?.(text);
  };

  return (
    <TextInput
      keyboardType="number-pad"
      selection={selection}
      {...rest}
      value={value && maskIfComplete(mask, value)}
      onChange={event => {
        typedCaret.current = caretOf(event);
        onChange?.(event);
      }}
      onChangeText={edit}
    />
  );
};

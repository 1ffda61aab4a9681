import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { ChooserField, type ChooserFieldProps } from '#/components/base/ChooserField';
import { useDialog, useScreenDialog } from '#/core/dialogs';
import { useLiveContent } from '#/core/dialogs/useLiveContent';
import { closedText, type Option } from './option';
import { PickerSheet } from './PickerSheet';

interface PickerProps<Value>
  extends Omit<ChooserFieldProps, 'text' | 'isOpen' | 'onPress' | 'onChange' | 'defaultValue'> {
  /** Undefined while they load. Without any, the field is disabled. */
  options?: Option<Value>[];
  /** The initially selected value. */
  defaultValue?: Value;
  /** Called with each selected option, including the initial one. */
  onChange: (option: Option<Value>) => void;
  onPress?: () => void;
  /** The sheet's title. */
  title?: string;
  /** Shows the placeholder in the hint colour instead of as the field's value. */
  usePlaceHolder?: boolean;
}

/** How long the selected row stays visible before the sheet closes. */
const CLOSE_DELAY = 250;

/** A field whose options open in a sheet. */
export const Picker = <Value,>({
  options,
  defaultValue,
  onChange,
  onPress,
  title,
  placeholder,
  usePlaceHolder = false,
  disabled,
  ...rest
}: PickerProps<Value>) => {
  const { currentDialog } = useDialog();
  const { showDialog, hideDialog } = useScreenDialog();
  const [sheetId, setSheetId] = useState('');

  const defaultOption = options?.find(({ value }) => value === defaultValue);
  const [lastDefault, setLastDefault] = useState(defaultOption);
  const [chosen, setChosen] = useState(defaultOption);
  if (defaultOption?.value !== lastDefault?.value) {
    setLastDefault(defaultOption);
    setChosen(defaultOption);
  }

  const reported = useRef<Option<Value>>(undefined);
  useEffect(() => {
    const last = reported.current;
    reported.current = chosen;
    if (chosen && chosen.value !== last?.value) onChange(chosen);
  }, [chosen, onChange]);

  const sheet = useLiveContent(
    <PickerSheet
      options={options}
      result={chosen}
      title={title}
      onChange={option => {
        setChosen(option);
        setTimeout(hideDialog, CLOSE_DELAY);
      }}
      onClose={hideDialog}
    />,
  );

  const hasNoOptions = options?.length === 0;
  useEffect(() => {
    if (hasNoOptions) hideDialog();
  }, [hasNoOptions, hideDialog]);

  const open = () => {
    onPress?.();
    Keyboard.dismiss();
    setSheetId(showDialog({ variant: 'sheet', content: sheet }));
  };

  const text = closedText(chosen);
  return (
    <ChooserField
      valueText={chosen?.label}
      {...rest}
      text={text ?? (usePlaceHolder ? undefined : placeholder)}
      placeholder={usePlaceHolder ? placeholder : undefined}
      isOpen={sheetId !== '' && currentDialog?.id === sheetId}
      disabled={disabled || hasNoOptions}
      onPress={open}
    />
  );
};

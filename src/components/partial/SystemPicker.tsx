import { Keyboard } from 'react-native';
import { ChooserField } from '#/components/base/ChooserField';
import { closedText } from '#/components/base/Picker';
import { useScreenDialog } from '#/core/dialogs';
import type { SystemPickerProps } from './SystemPicker.types';
import { WheelSheet } from './WheelSheet';

/** The native picker: on iOS, a wheel in a sheet. */
export const SystemPicker = <Value extends string | number>({
  value,
  onChange,
  options = [],
  placeholder,
  title,
  accessibilityLabelPrefix = '',
  ...rest
}: SystemPickerProps<Value>) => {
  const { showDialog, hideDialog } = useScreenDialog();
  const current = options.find(option => option.value === value);
  const text = closedText(current);

  const open = () => {
    Keyboard.dismiss();
    // The wheel starts at its first option, so that one is selected until it is turned.
    if (!current && options.length > 0) onChange(options[0]);
    showDialog({
      variant: 'sheet',
      content: (
        <WheelSheet
          title={title}
          options={options}
          value={current?.value ?? options[0]?.value}
          onChange={onChange}
          onClose={hideDialog}
        />
      ),
    });
  };

  return (
    <ChooserField
      {...rest}
      accessibilityLabel={[accessibilityLabelPrefix, text ?? placeholder].filter(Boolean).join(': ')}
      chevronSize={16}
      placeholder={placeholder}
      text={text}
      onPress={open}
    />
  );
};

import { CoveredContext } from '@wren/device';
import { use, useState } from 'react';
import { ChooserField, type ChooserFieldProps } from '#/components/base/ChooserField';
import { Icon } from '#/components/base/Icon';
import { DateDialog } from './DateDialog';
import type { DateMode } from './DateDialog.types';
import { formatDateValue } from './formatDateValue';

export interface DateInputProps extends Omit<ChooserFieldProps, 'text' | 'isOpen' | 'onPress' | 'onChange'> {
  value?: Date;
  /** Called with each confirmed date. */
  onChange: (date: Date) => void;
  mode?: DateMode;
  minimumDate?: Date;
  maximumDate?: Date;
  cancelTextIOS?: string;
  confirmTextIOS?: string;
}

/** A field that opens the native date or time picker. */
export const DateInput = ({
  value,
  onChange,
  mode = 'date',
  minimumDate,
  maximumDate,
  cancelTextIOS,
  confirmTextIOS,
  ...rest
}: DateInputProps) => {
  const [isOpen, setOpen] = useState(false);
  // Android's dialog belongs to the system and would stay above the lock.
  if (use(CoveredContext) && isOpen) setOpen(false);
  const given = formatDateValue(value, mode);
  const [lastGiven, setLastGiven] = useState(given);
  const [text, setText] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    setText(given);
  }

  return (
    <>
      <ChooserField
        before={<Icon name="calendar" color="objectPrimary" />}
        {...rest}
        text={text}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <DateDialog
          title={rest.accessibilityLabel}
          mode={mode}
          value={value ?? new Date()}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          cancelText={cancelTextIOS}
          confirmText={confirmTextIOS}
          onCancel={() => setOpen(false)}
          onConfirm={date => {
            setOpen(false);
            setText(formatDateValue(date, mode));
            onChange(date);
          }}
        />
      )}
    </>
  );
};

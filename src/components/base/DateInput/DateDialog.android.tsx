import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef } from 'react';
import type { DateDialogProps } from './DateDialog.types';

const EARLIEST = new Date(1900, 0, 1);

/** Opens the native dialogs; for a date and time, one after the other. */
export const DateDialog = (props: DateDialogProps) => {
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    const { mode, value, minimumDate, maximumDate } = latest.current;

    const ask = (part: 'date' | 'time', from: Date, onAnswer: (date: Date) => void) =>
      DateTimePickerAndroid.open({
        mode: part,
        value: from,
        // With a maximum alone the picker begins in 1970.
        minimumDate: minimumDate ?? EARLIEST,
        maximumDate,
        onValueChange: (_event, date) => onAnswer(date),
        onDismiss: () => latest.current.onCancel(),
      });

    const finish = (date: Date) => latest.current.onConfirm(date);
    // The time dialog ignores the minimum and maximum, so clamp to them as the iOS wheel does.
    const finishWithinLimits = (date: Date) => {
      if (maximumDate && date > maximumDate) finish(maximumDate);
      else finish(minimumDate && date < minimumDate ? minimumDate : date);
    };
    if (mode === 'datetime') ask('date', value, date => ask('time', date, finishWithinLimits));
    else ask(mode, value, finish);

    return () => {
      DateTimePickerAndroid.dismiss('date');
      DateTimePickerAndroid.dismiss('time');
    };
  }, []);

  return null;
};

import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import type { DateControlProps } from './DateDialog.types';

export const DateControl = ({ title, value, onChange, ...rest }: DateControlProps) => {
  const [date, setDate] = useState(value);

  return (
    <DateTimePicker
      {...rest}
      display="spinner"
      accessibilityLabel={title}
      value={date}
      onValueChange={(_event, chosen) => {
        setDate(chosen);
        onChange(chosen);
      }}
    />
  );
};

import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { DateInput } from '#/components/base';
import type { DSInputType } from '#/core/schema/enumerations';
import type { InputProps } from './types';

const modes = { DATE: 'date', DATE_TIME: 'datetime', TIME: 'time' } as const;

const getDateFormatForInputType = (inputType: DSInputType) => {
  if (inputType === 'TIME') return 'hh:mm aa';
  return inputType === 'DATE_TIME' ? 'yyyy-LL-dd hh:mm aa' : 'yyyy-LL-dd';
};

export const DateAnswer = ({
  inputType,
  dateRestrictionType,
  value,
  onChange,
  disabled,
  accessibilityLabel,
}: InputProps & { inputType: keyof typeof modes }) => {
  const pattern = getDateFormatForInputType(inputType);
  const now = new Date();

  return (
    <DateInput
      mode={modes[inputType]}
      accessibilityLabel={accessibilityLabel}
      maximumDate={dateRestrictionType === 'PastOnly' && inputType !== 'TIME' ? now : undefined}
      disabled={disabled}
      value={value ? parse(value, pattern, now) : undefined}
      onChange={date => onChange(format(date, pattern))}
    />
  );
};

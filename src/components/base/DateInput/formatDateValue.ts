import type { DateMode } from './DateDialog.types';

const day = { month: 'long', day: 'numeric', year: 'numeric' } as const;
const time = { hour: 'numeric', minute: '2-digit', hour12: true } as const;

const formats: Record<DateMode, Intl.DateTimeFormatOptions> = {
  date: day,
  time,
  datetime: { ...day, ...time },
};

/** Formats a date in the device's locale: "January 5, 2024". */
export const formatDateValue = (date: Date | undefined, mode: DateMode) =>
  date ? date.toLocaleString(undefined, formats[mode]) : '';

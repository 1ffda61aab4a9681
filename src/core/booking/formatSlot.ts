import { formatISODateTimeString } from '#/core/dates/formatISODateTimeString';
import type { TimeSlot } from './availabilities.host';

// Both show the practice's wall-clock time, whatever the device's time zone.

export const formatSlotStart = ({ date, startTime }: TimeSlot, pattern: string) =>
  formatISODateTimeString(`${date}T${startTime}`, pattern);

export const formatSlotEnd = ({ date, endTime }: TimeSlot, pattern: string) =>
  formatISODateTimeString(`${date}T${endTime}`, pattern);

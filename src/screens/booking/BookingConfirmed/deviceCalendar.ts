import { calendar } from '@wren/device';

type EventDetails = Omit<Parameters<typeof calendar.save>[0], 'title' | 'calendarId'>;

/** Returns the calendar permission, requesting it if it is undetermined. */
export const getAuthStatus = async () => {
  const status = await calendar.permission();
  return status === 'undetermined' ? calendar.requestPermission() : status;
};

/** Resolves with the new event's id. */
export const saveEventToDefaultCalendar = async (title: string, details: EventDetails) => {
  const calendars = await calendar.calendars();
  const defaultCalendar = calendars.find(
    ({ allowsModifications, isPrimary }) => allowsModifications && isPrimary,
  );
  if (!defaultCalendar) throw new Error('Default calendar could not be found');
  return calendar.save({ ...details, title, calendarId: defaultCalendar.id });
};

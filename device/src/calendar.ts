import {
  EntityTypes,
  ExpoCalendar,
  getCalendarPermissions,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';
import type { Calendar } from './calendar.types';

const STATUS_BY_PERMISSION = {
  granted: 'authorized',
  denied: 'denied',
  undetermined: 'undetermined',
} as const;

export const calendar: Calendar = {
  permission: async () => STATUS_BY_PERMISSION[(await getCalendarPermissions()).status],
  requestPermission: async () => STATUS_BY_PERMISSION[(await requestCalendarPermissions()).status],
  async calendars() {
    // Only Android has a primary calendar; iOS has a default calendar for new events.
    const forNewEvents = Platform.OS === 'ios' ? getDefaultCalendarSync().id : undefined;
    const all = await getCalendars(EntityTypes.EVENT);
    return all.map(({ id, allowsModifications, isPrimary }) => ({
      id,
      allowsModifications,
      isPrimary: forNewEvents === undefined ? isPrimary === true : id === forNewEvents,
    }));
  },
  async save({ calendarId, ...event }) {
    return (await (await ExpoCalendar.get(calendarId)).createEvent(event)).id;
  },
};

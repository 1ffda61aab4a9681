export interface CalendarEvent {
  calendarId: string;
  title: string;
  startDate: Date;
  endDate: Date;
  location: string;
  notes: string;
}

interface DeviceCalendar {
  id: string;
  allowsModifications: boolean;
  isPrimary: boolean;
}

type CalendarPermission = 'authorized' | 'denied' | 'restricted' | 'undetermined';

export interface Calendar {
  permission(): Promise<CalendarPermission>;
  requestPermission(): Promise<CalendarPermission>;
  calendars(): Promise<DeviceCalendar[]>;
  /** Returns the new event's id. */
  save(event: CalendarEvent): Promise<string>;
}

import type { Calendar, CalendarEvent } from './calendar.types';
import { download } from './download.web';
import { safeFileName } from './safeFileName';

const toUtc = (date: Date) => date.toISOString().replace(/[-:]|\.\d{3}/g, '');
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');
/** A line may have 75 bytes at most; it goes on after a line break and a blank. */
const folded = (line: string) => line.match(/.{1,24}/gu)?.join('\r\n ') ?? '';

const toFile = (id: string, { title, startDate, endDate, location, notes }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//koloMobile//EN',
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${toUtc(new Date())}`,
    `DTSTART:${toUtc(startDate)}`,
    `DTEND:${toUtc(endDate)}`,
    folded(`SUMMARY:${escaped(title)}`),
    folded(`LOCATION:${escaped(location)}`),
    folded(`DESCRIPTION:${escaped(notes)}`),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');

/** A browser reaches no calendar, but each calendar program opens the event's file. */
export const calendar: Calendar = {
  permission: async () => 'authorized',
  requestPermission: async () => 'authorized',
  calendars: async () => [{ id: 'file', allowsModifications: true, isPrimary: true }],
  async save(event) {
    const id = crypto.randomUUID();
    const address = URL.createObjectURL(new Blob([toFile(id, event)], { type: 'text/calendar' }));
    download(address, safeFileName(event.title, 'ics'));
    return id;
  },
};

import type { Calendar, CalendarEvent } from './calendar.types';
import { download } from './download.web';
import { safeFileName } from './safeFileName';

const toUtc = (date: Date) => date.toISOString().replace(/[-:]|\.\d{3}/g, '');
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Longer lines are folded with a line break and a space; a character takes up to 4 bytes. */
const LONGEST_LINE = 75;
const folded = (line: string) =>
  new TextEncoder().encode(line).length > LONGEST_LINE ? line.match(/.{1,18}/gu)?.join('\r\n ') : line;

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

/** A browser has no calendar access, so the event is downloaded as an .ics file. */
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

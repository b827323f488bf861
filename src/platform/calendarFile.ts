import type { CalendarEvent } from './calendarEvent';

/** An event as the file that calendars exchange (iCalendar, RFC 5545). */
export function toCalendarFile({ title, startDate, endDate }: CalendarEvent, now: Date): string {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Yelto//App//EN',
    'BEGIN:VEVENT',
    // The same hand-over keeps its identity, so that a calendar doesn't show it twice.
    `UID:${toMoment(startDate)}-${toMoment(endDate)}@yelto`,
    `DTSTAMP:${toMoment(now.toISOString())}`,
    `DTSTART:${toMoment(startDate)}`,
    `DTEND:${toMoment(endDate)}`,
    `SUMMARY:${escapeText(title)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${fold(line)}\r\n`).join('');
}

/** "2026-03-05T13:30:00.000Z" → "20260305T133000Z" */
const toMoment = (iso: string) =>
  new Date(iso).toISOString().replace(/\.\d+/, '').replace(/[-:]/g, '');

const escapeText = (text: string) =>
  text.replace(/[\\;,]/g, (sign) => `\\${sign}`).replace(/\r?\n/g, '\\n');

/** No line may be longer than 75 bytes. The next one goes on after a blank. */
function fold(line: string): string {
  const encoder = new TextEncoder();
  let size = 0;
  let folded = '';
  for (const character of line) {
    const bytes = encoder.encode(character).length;
    if (size + bytes > 75) {
      folded += '\r\n ';
      size = 1;
    }
    folded += character;
    size += bytes;
  }
  return folded;
}

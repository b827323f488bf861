import type { CalendarEvent, CalendarOutcome } from './calendarEvent';
import { toCalendarFile } from './calendarFile';
import type { PermissionResult } from './permissionResult';

export const requestCalendarPermission = async (): Promise<PermissionResult> => 'granted';

/** Browsers have no calendar: the event is a file that every calendar opens. */
export async function addToCalendar(event: CalendarEvent): Promise<CalendarOutcome> {
  const file = new Blob([toCalendarFile(event, new Date())], { type: 'text/calendar' });
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = 'pikwell.ics';
  link.click();
  // The download may begin a moment later.
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
  return 'saved';
}

import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import type { CalendarEvent, CalendarOutcome } from './calendarEvent';
import type { PermissionResult } from './permissionResult';

/** Asks the customer to let the app read and write. */
export async function requestCalendarPermission(): Promise<PermissionResult> {
  const { granted, canAskAgain } = await requestCalendarPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Opens the system's own form with the event in it. */
export async function addToCalendar({
  title,
  startDate,
  endDate,
}: CalendarEvent): Promise<CalendarOutcome> {
  const { action } = await createEventInCalendarAsync({
    title,
    startDate: new Date(startDate),
    endDate: new Date(endDate),
  });
  return action === 'saved' ? 'saved' : 'closed';
}

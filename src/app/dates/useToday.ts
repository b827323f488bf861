import { useSyncExternalStore } from 'react';
import { TIME_ONE_MINUTE } from '../configuration/appConstants';
import { isSameDay } from './calendarDays';

let today = new Date();

/** The same moment all day long. */
function getToday() {
  const now = new Date();
  if (!isSameDay(today, now)) today = now;
  return today;
}

function lookEveryMinute(look: () => void) {
  const timer = setInterval(look, TIME_ONE_MINUTE);
  return () => clearInterval(timer);
}

/** Some moment of today, and of the next day for whoever leaves the app open over night. */
export const useToday = () => useSyncExternalStore(lookEveryMinute, getToday);

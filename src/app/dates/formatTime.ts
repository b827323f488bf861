import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { nlBE } from 'date-fns/locale/nl-BE';
import { parseISO } from 'date-fns/parseISO';
import type { Locale } from 'date-fns';
import { uses24HourClock } from '@/platform/deviceLocale';
import { readable } from './parseDate';

/** "14:05" or "2:05 PM", as the device's clock shows it whatever the language; empty when unreadable. */
export function formatTime(text: string, locale?: Locale): string {
  const date = readable(parseISO(text));
  return date ? format(date, 'p', { locale: locale ?? (uses24HourClock() ? nlBE : enUS) }) : '';
}

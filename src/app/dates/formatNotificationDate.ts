import { formatDistance } from 'date-fns/formatDistance';
import { getLanguageInfo } from '../language/languageInfo';
import { differenceInDays } from './calendarDays';
import { formatDate } from './formatDate';
import { parseDate, type DateInput } from './parseDate';

/** "3 dagen geleden, 05 maart 2024" for a week, then the date alone; empty for what is no date. */
export function formatNotificationDate(value: DateInput): string {
  const text = formatDate(value, { format: 'dd MMMM yyyy' });
  const date = parseDate(value);
  const now = new Date();
  if (!text || !date || differenceInDays(now, date) > 7) return text;
  const { locale } = getLanguageInfo();
  return `${formatDistance(date, now, { addSuffix: true, locale })}, ${text}`;
}

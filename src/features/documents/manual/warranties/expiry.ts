import { addMonths } from 'date-fns/addMonths';
import { parseDate } from '@/app/dates/parseDate';

/** Time enough to have something mended for nothing. */
export function checkIfWarrantyWillExpireInComingMonth(
  validBefore: string | null,
  now = new Date(),
): boolean {
  const end = parseDate(validBefore);
  return end !== undefined && end !== null && end > now && end < addMonths(now, 1);
}

/*
 * Shows until when an order can be changed; the dash stays even when the time is missing.
 */
import { formatDate } from '@/app/dates/formatDate';

type Until = { date?: string | null; time?: string | null };

/** "Tu 05 Mar - 20:00" */
export const formatPektoOrderAmendableUntilDate = (until: Until | null | undefined) =>
  until ? `${formatDate(until.date, { format: 'EEEEEE dd LLL' })} - ${until.time ?? ''}` : null;

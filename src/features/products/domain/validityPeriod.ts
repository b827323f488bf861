/*
 * Formats both ends of a period for display, with the year on the end date alone; an empty date
 * counts as unknown.
 */
import { formatDate } from '@/app/dates/formatDate';

type Dates = { startDate?: string | null; endDate?: string | null };

/** "03/02" and "16/02/2025"; nothing unless both are known. */
export const getValidityPeriod = ({ startDate, endDate }: Dates) =>
  startDate && endDate
    ? {
        startDate: formatDate(startDate, { format: 'dd/MM' }),
        endDate: formatDate(endDate, { format: 'dd/MM/yyyy' }),
      }
    : undefined;

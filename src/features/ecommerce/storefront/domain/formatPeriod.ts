import { formatDate } from '@/app/dates/formatDate';

type Period = { startDate?: string | null; endDate?: string | null };

/** As texts want the days of a promotion: empty where the server doesn't name one. */
export const formatPeriod = ({ startDate, endDate }: Period) => ({
  startDate: formatDay(startDate),
  endDate: formatDay(endDate),
});

const formatDay = (date?: string | null) =>
  date ? formatDate(date, { format: 'dd/MM/yyyy' }) : '';

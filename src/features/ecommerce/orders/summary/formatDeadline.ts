import { formatDate } from '@/app/dates/formatDate';

/** The basket has a moment, an order a day and a time. */
export type Deadline = string | { date?: string | null; time?: string | null } | null | undefined;

/** "05 March, 14:30" */
export const formatDeadline = (deadline: Deadline): string =>
  typeof deadline === 'object' && deadline !== null
    ? [formatDate(deadline.date, { format: 'dd LLLL' }), deadline.time].filter(Boolean).join(', ')
    : formatDate(deadline, { format: 'dd LLLL, HH:mm' });

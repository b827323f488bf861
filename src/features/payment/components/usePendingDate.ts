import type { DateInput } from '@/app/dates/parseDate';
import { formatDate } from '@/app/dates/formatDate';
import { useA11yStore } from '@/app/device/useA11yStore';

/** The day on which the customer asked for something, in words for whoever hears it. Empty without one. */
export function usePendingDate(date: DateInput): string {
  const accessible = useA11yStore((state) => state.screenReaderEnabled);
  return formatDate(date, accessible ? { accessible } : { format: 'dd/MM/yyyy' });
}

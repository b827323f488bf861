import { formatDate } from '@/app/dates/formatDate';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useRightOfAccessStatus } from './useRightOfAccessStatus';

/** From when until when the overview can be had; written out where it is read aloud. */
export function useAvailability() {
  const { status } = useRightOfAccessStatus();
  const isReadAloud = useA11yStore((state) => state.screenReaderEnabled);
  const show = (date: string | null | undefined) =>
    formatDate(date, isReadAloud ? { accessible: true } : { format: 'dd/MM/yyyy' });
  return {
    pdfUrl: status?.pdfUrl,
    availableSince: show(status?.availableSince),
    availableUntil: show(status?.availableUntil),
  };
}

import { useEffect, useReducer } from 'react';
import { isValidQRCode, type QRCodeRecord } from './domain/validity';

/** Timers can't wait longer, nearly 25 days: they would go off at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** Follows the clock as well: a code can end while the customer stands in the queue with it. */
export function useIsQRCodeValid(record: QRCodeRecord | null | undefined): boolean {
  const [, lookAgain] = useReducer((count: number) => count + 1, 0);
  const isValid = isValidQRCode(record);
  const end = isValid ? record?.validUntil : null;
  useEffect(() => {
    if (!end) return undefined;
    // A little late rather than early: nobody would look a second time.
    const wait = Date.parse(end) - Date.now() + 100;
    if (wait > LONGEST_WAIT) return undefined;
    const timer = setTimeout(lookAgain, wait);
    return () => clearTimeout(timer);
  }, [end]);
  return isValid;
}

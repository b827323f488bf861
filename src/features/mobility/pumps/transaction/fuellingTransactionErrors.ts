import { InDoubtError } from '@/app/cache/doOnce';
import { getFirstErrorExtensions } from '@/app/server/clientError';

export const FUELLING_TRANSACTION_ERRORS = {
  ACTIVATED_FROM_OTHER_DEVICE: 'other-device',
  CANCELED: 'canceled',
  CANNOT_REFUEL: 'cannot-refuel',
  /** Nobody knows whether the pump has started. */
  IN_DOUBT: 'in-doubt',
  PUMP_BUSY: 'pump-busy',
  TECH_PROBLEM: 'tech-problem',
} as const;

export type FuellingTransactionError =
  (typeof FUELLING_TRANSACTION_ERRORS)[keyof typeof FUELLING_TRANSACTION_ERRORS];

const { ACTIVATED_FROM_OTHER_DEVICE, PUMP_BUSY, CANNOT_REFUEL, IN_DOUBT, TECH_PROBLEM } =
  FUELLING_TRANSACTION_ERRORS;

/** The key that proved this device is gone, and a new one has to be made known. */
export const DEVICE_NOT_ENROLLED = 'device-not-enrolled';

/** Why a pump doesn't start. Whatever the server doesn't name is a technical problem. */
export function classifyRefusal(error: unknown) {
  if (error instanceof InDoubtError) return IN_DOUBT;
  const type = String(getFirstErrorExtensions(error)?.type ?? '');
  // One that this device had begun would show in place of the pumps.
  if (type.includes('other-session')) return ACTIVATED_FROM_OTHER_DEVICE;
  return (
    ([PUMP_BUSY, CANNOT_REFUEL, DEVICE_NOT_ENROLLED] as const).find((known) =>
      type.includes(known),
    ) ?? TECH_PROBLEM
  );
}

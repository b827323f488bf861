import { findCustomer } from './customers.ts';
import type { PaymentRequest } from './paymentRequests.ts';
import { saved } from './saved.ts';

export type Payments = {
  /** Linked account with most digits hidden. Null: none. */
  iban: string | null;
  mandate: { id: string; iban: string; isSigned: boolean } | null;
  /** The phone that may pay at the till, once its owner has typed the mailed code. */
  mobile: { publicKey: string; deviceId: string; isActive: boolean } | null;
  progress: { reason: 'activating' | 'changingIban' | 'resettingPin'; date: string } | null;
  requests: PaymentRequest[];
};

export const payments = saved<Payments>('payments', (sub) => ({
  iban: findCustomer(sub)?.state === 'complete' ? 'BE68 **** **** 7034' : null,
  mandate: null,
  mobile: null,
  progress: null,
  requests: [],
}));

/** Gives whose mandate it was; null when there is none that waits. */
export function signMandate(
  id: string,
  subs: readonly string[],
  isApproved: boolean,
): string | null {
  const sub = subs.find((candidate) => payments.get(candidate).mandate?.id === id);
  if (!sub) return null;
  payments.change(sub, (record) => {
    record.progress = null;
    if (isApproved)
      Object.assign(record, {
        iban: record.mandate!.iban,
        mandate: { ...record.mandate!, isSigned: true },
      });
    else record.mandate = null;
  });
  return sub;
}

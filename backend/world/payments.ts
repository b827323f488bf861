import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { findCustomer } from './customers.ts';
import { saved } from './saved.ts';

/** What a till asks the phone to pay. */
export type PaymentRequest = {
  id: string;
  status: 'created' | 'approved' | 'cancelledByUser' | 'authorizationTimeout';
  amount: number;
  storeType: string;
  /** The installation that may answer. */
  appInstanceId: string | null;
  createdAt: string;
  updatedAt: string;
};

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

export function requestPayment(
  sub: string,
  amount: number,
  appInstanceId: string | null,
  storeType: string,
) {
  const at = now().toISOString();
  const request: PaymentRequest = {
    id: randomUUID(),
    status: 'created',
    amount,
    storeType,
    appInstanceId,
    createdAt: at,
    updatedAt: at,
  };
  payments.change(sub, ({ requests }) => requests.unshift(request));
  return request;
}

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

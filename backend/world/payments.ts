import { now } from '../control/state.ts';
import { findCustomer } from './customers.ts';
import { addDays, atLocal, daysAgo, localDay } from './localTime.ts';
import type { PaymentRequest } from './paymentRequests.ts';
import { saved } from './saved.ts';

type Phone = { publicKey: string; deviceId: string };

export type Mandate = {
  id: string;
  /** With most digits hidden. */
  iban: string;
  /** What it is for: a first account, or another one. */
  reason: 'activating' | 'changingIban';
  /** The customer typed the account number in the app. */
  isTyped: boolean;
  /** What the customer said on the provider's page. */
  outcome: MandateOutcome | null;
};

export const MANDATE_OUTCOMES = [
  'mandateApproved',
  'mandateRejected',
  'cancelledByUser',
  'technicalError',
] as const;
export type MandateOutcome = (typeof MANDATE_OUTCOMES)[number];

export type Payments = {
  /** Linked account with most digits hidden. Null: none. */
  iban: string | null;
  /** The last one that was asked for. */
  mandate: Mandate | null;
  /** The one that may pay at the till. */
  phone: Phone | null;
  /** Takes its place once the customer has typed the mailed code. */
  nextPhone: Phone | null;
  /** One change at a time, and when it will be over. */
  progress: {
    reason: Mandate['reason'] | 'deactivating' | 'resettingPin' | 'temporarilyBlocked';
    date: string;
    until: string | null;
  } | null;
  requests: PaymentRequest[];
};

const SEEDED_IBAN = 'BE68539007547034';

const store = saved<Payments>('payments', (sub) => {
  const state = findCustomer(sub)?.state;
  const isBlocked = state === 'blockedCode';
  return {
    iban: state === 'complete' || isBlocked ? mask(SEEDED_IBAN) : null,
    mandate: null,
    phone: null,
    nextPhone: null,
    progress: isBlocked
      ? { reason: 'temporarilyBlocked', date: daysAgo(4).slice(0, 10), until: null }
      : null,
    requests: [],
  };
});

export const payments = {
  get: (sub: string) => endProgress(store.get(sub)),
  change<Result>(sub: string, edit: (record: Payments) => Result): Result {
    const record = payments.get(sub);
    const result = edit(record);
    store.set(sub, record);
    return result;
  },
};

/** The record as it stands now: what was under way until a moment ago has happened. */
function endProgress(record: Payments): Payments {
  const { progress, mandate } = record;
  if (!progress?.until || now().toISOString() < progress.until) return record;
  const rest = { ...record, progress: null };
  if (progress.reason === 'deactivating') return { ...rest, iban: null, mandate: null };
  return progress.reason === 'resettingPin' ? rest : { ...rest, iban: mandate?.iban ?? null };
}

export const mask = (iban: string) => `${iban.slice(0, 4)} **** **** ${iban.slice(-4)}`;

/** Yelto collects from it already, for this customer or another one. */
export const isKnownIban = (iban: string) => iban === mask(SEEDED_IBAN);

export const isBlocked = ({ progress }: Payments) => progress?.reason === 'temporarilyBlocked';

/** Begins something that lasts for days. */
export const begin = (
  record: Payments,
  reason: 'deactivating' | 'resettingPin',
  days: number,
): void => {
  const until = atLocal(addDays(localDay(), days), '09:30').toISOString();
  record.progress = { reason, date: localDay(), until };
};

/** In milliseconds: how long an account is checked once its owner has signed. */
const CHECK = { quick: 2_500, slow: 60_000 };

/** Gives the mandate with what was said about it first; null when there is no such mandate (any more). */
export function answerMandate(
  id: string,
  subs: readonly string[],
  outcome: MandateOutcome,
  pace: keyof typeof CHECK,
): Mandate | null {
  const sub = subs.find((candidate) => payments.get(candidate).mandate?.id === id);
  if (!sub) return null;
  return payments.change(sub, (record) => {
    const mandate = record.mandate!;
    if (mandate.outcome) return mandate;
    mandate.outcome = outcome;
    if (outcome === 'mandateApproved') {
      const until = new Date(now().getTime() + CHECK[pace]).toISOString();
      record.progress = { reason: mandate.reason, date: localDay(), until };
    }
    return mandate;
  });
}

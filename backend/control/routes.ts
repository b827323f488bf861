/*
 * Lets tests and the control page steer the back end over HTTP: settings, journal, sent messages,
 * e-mail confirmation and payments at a till. `change` passes each member of the body to its
 * reader in `READERS`, which checks it and gives back a part of the control state; the parts are
 * applied together at the end, so one bad member leaves everything as it was. Routes that act for
 * a customer find him with `customerOf`, which reads the same body again, so `readRecord` has to
 * work more than once per request.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { clearDatabase } from '../database.ts';
import { isRecord } from '../http/isRecord.ts';
import { HttpError, type HttpRequest, type Route } from '../http/router.ts';
import { findCustomerByEmail, SEED_CUSTOMERS } from '../world/customers.ts';
import { confirmEmail } from '../world/emails.ts';
import { listMessages } from '../world/outbox.ts';
import {
  endRequest,
  findPayingInstallation,
  requestPayment,
  TILL_ENDINGS,
} from '../world/paymentRequests.ts';
import { emptyJournal, journal } from './journal.ts';
import { controlPage } from './page.ts';
import {
  changeControl,
  controlState,
  FAULT_KINDS,
  now,
  realTime,
  resetControl,
  type ControlState,
  type Fault,
} from './state.ts';

/** For tests and developers: see the README beside `main.ts` for what can be asked. */
export const controlRoutes: Route[] = [
  {
    method: 'GET',
    path: '/control',
    handle: ({ headers }) =>
      headers.accept?.includes('text/html') ? controlPage() : { body: describe() },
  },
  { method: 'POST', path: '/control', handle: change },
  {
    method: 'POST',
    path: '/control/reset',
    handle: () => {
      // Control state and journal also live in memory, so an empty database alone would leave
      // forced failures in place. `resetControl` comes after it because it writes the empty remote
      // values and calls the listeners.
      clearDatabase();
      resetControl();
      emptyJournal();
      return { body: describe() };
    },
  },
  {
    method: 'GET',
    path: '/control/requests',
    handle: ({ url }) => {
      // Null when the address names no operation, and then all entries match.
      const operation = url.searchParams.get('operation');
      return {
        body: journal().filter((entry) => operation === null || entry.operation === operation),
      };
    },
  },
  { method: 'GET', path: '/control/messages', handle: () => ({ body: listMessages() }) },
  {
    method: 'POST',
    path: '/control/confirm-email',
    handle: async (request) => {
      const { sub } = await customerOf(request);
      return { body: confirmEmail(sub) };
    },
  },
  {
    method: 'POST',
    path: '/control/payment-requests',
    handle: async (request) => {
      const sent = await request.readRecord();
      const { sub } = await customerOf(request);
      // An amount that is missing, zero, negative or no number becomes 24.95 instead of an error.
      const amount = typeof sent.amount === 'number' && sent.amount > 0 ? sent.amount : 24.95;
      const storeType = typeof sent.storeType === 'string' ? sent.storeType : 'Harvel';
      const appInstanceId =
        typeof sent.appInstanceId === 'string' ? sent.appInstanceId : findPayingInstallation(sub);
      return { body: requestPayment(sub, amount, appInstanceId, storeType) };
    },
  },
  {
    method: 'POST',
    path: '/control/payment-requests/:id',
    handle: async (request) => {
      const { status } = await request.readRecord();
      const ending = TILL_ENDINGS.find((known) => known === status);
      if (!ending) throw new HttpError(400, `A till can say: ${TILL_ENDINGS.join(', ')}.`);
      const { sub } = await customerOf(request);
      // Looks among the requests of the customer named in this body, so a test that asked for the
      // payment with an `email` has to send it here too.
      if (!endRequest(sub, request.parameters.id ?? '', ending))
        throw new HttpError(409, 'No such request is open.');
      return { status: 204 };
    },
  },
  {
    method: 'DELETE',
    path: '/control/requests',
    handle: () => {
      emptyJournal();
      return { body: [] };
    },
  },
];

/** Named by `email` in the body; without one, the customer that everybody signs in as first. */
async function customerOf(request: HttpRequest) {
  const sent = await request.readRecord();
  const email = typeof sent.email === 'string' ? sent.email : SEED_CUSTOMERS[0]!.email!;
  const customer = findCustomerByEmail(email);
  if (!customer) throw new HttpError(404, `Nobody signs in as ${email}.`);
  return customer;
}

const describe = () => ({ ...controlState(), time: now().toISOString() });

/** Each member that is sent is changed; in the two records a null takes an entry away. */
async function change(request: HttpRequest) {
  const changes: Partial<ControlState> = {};
  for (const [name, value] of Object.entries(await request.readRecord())) {
    // Without `hasOwn`, a name such as `toString` would find an inherited function and pass for a
    // setting.
    const read = Object.hasOwn(READERS, name) ? READERS[name as keyof typeof READERS] : undefined;
    if (!read) throw new HttpError(400, `There is no setting "${name}".`);
    Object.assign(changes, read(value));
  }
  // One call for all changes, so listeners hear of them once. If tokens expire at second 1000.4,
  // `tokensValidFrom` is 1001 and the answer waits about 600 ms.
  changeControl(changes);
  // Tokens know whole seconds only: those issued from the next one on are good again.
  if (changes.tokensValidFrom) await wait(Math.max(0, changes.tokensValidFrom * 1000 - Date.now()));
  return { body: describe() };
}

const READERS = {
  faults: (value: unknown) => ({
    faults: merge(controlState().faults, value, readFault),
  }),
  remoteValues: (value: unknown) => ({
    remoteValues: merge(controlState().remoteValues, value, (entry) => {
      if (['string', 'number', 'boolean'].includes(typeof entry)) return entry as string;
      throw new HttpError(400, 'A remote value is a text, a number or a truth value.');
    }),
  }),
  /** Moment at which the world's clock stands now; null for the real time. */
  time: (value: unknown) => {
    if (value === null) return { clockOffset: 0 };
    const moment = typeof value === 'string' ? Date.parse(value) : Number.NaN;
    if (Number.isNaN(moment))
      throw new HttpError(400, 'The time has to be an ISO 8601 text or null.');
    // Measured from `realTime()`, which stands still while the clock is stopped, so that `now()`
    // gives exactly this moment.
    return { clockOffset: moment - realTime() };
  },
  /** True: whatever takes its time stays as it is until `time` is moved. */
  stopClock: (value: unknown) => ({ clockStoppedAt: value === true ? Date.now() : null }),
  /** True: every access token issued until now counts as expired. */
  expireTokens: (value: unknown) => ({
    tokensValidFrom: value ? Math.floor(Date.now() / 1000) + 1 : 0,
  }),
  // Null goes back to the provider's own lifetime and is let through first, as `count` would
  // refuse it.
  tokenLifetime: (value: unknown) => ({ tokenLifetime: value === null ? null : count(value) }),
  stepUpLifetime: (value: unknown) => ({ stepUpLifetime: value === null ? null : count(value) }),
  identityFailure: (value: unknown) => {
    if (value !== null && value !== 0 && !isFailure(value)) {
      throw new HttpError(400, 'A status of 400 to 599 is expected, 0 for no answer, or null.');
    }
    return { identityFailure: value as number | null };
  },
  refuseRefresh: (value: unknown) => ({ refuseRefresh: value === true }),
  antiBotDelay: (value: unknown) => ({ antiBotDelay: count(value) }),
};

function readFault(fault: unknown): Fault {
  if (!isRecord(fault) || !FAULT_KINDS.includes(fault.kind as Fault['kind'])) {
    throw new HttpError(400, `A fault needs a kind: ${FAULT_KINDS.join(', ')}.`);
  }
  // The defaults serve the checks only. The fault is kept as it was sent, so one without `times`
  // goes on until it is taken away, not just once.
  const { delay = 0, every = 1, times = 1, data = {}, extensions = {} } = fault;
  count(delay);
  if (count(times) === 0 || count(every) === 0)
    throw new HttpError(400, 'A fault hits at least once.');
  if (!isRecord(data)) throw new HttpError(400, 'The data of an answer are a record.');
  // A missing status passes as 400, the same that `answerOf` falls back to.
  if (!isRecord(extensions) || !isFailure(extensions.status ?? 400)) {
    throw new HttpError(400, 'An error is a record with a status of 400 to 599.');
  }
  return fault as Fault;
}

const isFailure = (status: unknown) =>
  typeof status === 'number' && Number.isInteger(status) && status >= 400 && status < 600;

/**
 * Lays what was sent over a copy, so the current state stays untouched if `read` throws. From `{
 * a: 1, b: 2 }` and `{ a: null, c: 3 }` comes `{ b: 2, c: 3 }`; null for the whole record empties
 * it.
 */
function merge<T>(
  old: Record<string, T>,
  sent: unknown,
  read: (value: unknown) => T,
): Record<string, T> {
  if (sent === null) return {};
  if (!isRecord(sent)) throw new HttpError(400, 'A record is expected.');
  const merged = new Map(Object.entries(old));
  for (const [key, value] of Object.entries(sent)) {
    if (value === null) merged.delete(key);
    else merged.set(key, read(value));
  }
  return Object.fromEntries(merged);
}

/**
 * Also refuses `NaN`, which is not `>= 0`, and numbers sent as text. Zero and fractions pass.
 */
function count(value: unknown): number {
  if (typeof value === 'number' && value >= 0) return value;
  throw new HttpError(400, 'A number of at least 0 is expected.');
}

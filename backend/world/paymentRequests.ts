import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { installations } from './devices.ts';
import { payments } from './payments.ts';

/** How a till can end a request. */
export const TILL_ENDINGS = ['cancelledByHarvelGroup', 'rejected', 'approvalTimeout'] as const;
type TillEnding = (typeof TILL_ENDINGS)[number];
/** What the phone can say to it. */
export type Answer = 'authorized' | 'cancelledByUser' | 'authorizationTimeout';

/** What a till asks the phone to pay. */
export type PaymentRequest = {
  id: string;
  status: 'created' | 'pending' | 'approved' | Answer | TillEnding;
  amount: number;
  storeType: string;
  /** The installation that may answer. */
  appInstanceId: string | null;
  createdAt: string;
  authorizedAt: string | null;
  updatedAt: string;
};

/** In milliseconds: how long the bank thinks. */
const APPROVAL_TIME = 1_500;

/** Only one phone of a customer can pay: the till finds it, also when another one has signed in since. */
export function findPayingInstallation(sub: string): string | null {
  const { latest, ofPhones } = installations.get(sub);
  return ofPhones[payments.get(sub).phone?.deviceId ?? ''] || latest;
}

export function requestPayment(
  sub: string,
  amount: number,
  appInstanceId: string | null,
  storeType: string,
): PaymentRequest {
  const at = now().toISOString();
  const request: PaymentRequest = {
    id: randomUUID(),
    status: 'created',
    amount,
    storeType,
    appInstanceId,
    createdAt: at,
    authorizedAt: null,
    updatedAt: at,
  };
  payments.change(sub, ({ requests }) => requests.unshift(request));
  return request;
}

const isUnanswered = ({ status }: PaymentRequest) => status === 'created' || status === 'pending';

export const findUnansweredRequest = (sub: string) => payments.get(sub).requests.find(isUnanswered);

export const findRequest = (sub: string, id: string) =>
  payments.get(sub).requests.find((request) => request.id === id);

/** What has become of a request. By asking, the phone tells the till that it has it. */
export function followRequest(sub: string, id: string): PaymentRequest | undefined {
  const request = findRequest(sub, id);
  if (request?.status === 'created') return move(sub, id, 'pending');
  return request && hasBankAgreed(request) ? move(sub, id, 'approved') : request;
}

const hasBankAgreed = ({ status, updatedAt }: PaymentRequest) =>
  status === 'authorized' && now().getTime() - Date.parse(updatedAt) > APPROVAL_TIME;

/** What was paid, also when the phone never asked how it ended. */
export const paidRequests = (sub: string) =>
  payments
    .get(sub)
    .requests.filter((request) => request.status === 'approved' || hasBankAgreed(request));

/** False: too late. Who has lost our answer may say the same again. */
export function answerRequest(sub: string, id: string, answer: Answer): boolean {
  const request = findRequest(sub, id);
  if (!request) return false;
  if (isUnanswered(request)) return Boolean(move(sub, id, answer));
  return answer === 'authorized' ? request.authorizedAt !== null : request.status === answer;
}

/** False: it has ended already. */
export function endRequest(sub: string, id: string, ending: TillEnding): boolean {
  const request = findRequest(sub, id);
  const isOpen = request && (isUnanswered(request) || request.status === 'authorized');
  return Boolean(isOpen && move(sub, id, ending));
}

const move = (sub: string, id: string, status: PaymentRequest['status']): PaymentRequest =>
  payments.change(sub, ({ requests }) => {
    const request = requests.find((known) => known.id === id)!;
    const updatedAt = now().toISOString();
    const authorizedAt = status === 'authorized' ? updatedAt : request.authorizedAt;
    return Object.assign(request, { status, updatedAt, authorizedAt });
  });

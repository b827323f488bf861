import { SeamlessPayTransactionStatus as Status } from '@/api/schema/enums';

/**
 * How far a payment request of a till has come:
 *
 *     PENDING_USER_AUTHORIZATION ──▶ PROCESSING_BY_HARVEL ──▶ RESULT_FROM_HARVEL ──▶ handled, in the history
 *       the customer is asked          confirmed or too late     paid, refused, …
 *
 * Each is shown once, and the phone goes on only after that. What the back end says can come at any time, and a request
 * that it no longer knows is handled at once.
 */
export const PaymentTransactionFlowState = {
  PENDING_USER_AUTHORIZATION: 'PENDING_USER_AUTHORIZATION',
  PROCESSING_BY_HARVEL: 'PROCESSING_BY_HARVEL',
  RESULT_FROM_HARVEL: 'RESULT_FROM_HARVEL',
} as const;
export type PaymentTransactionFlowState = keyof typeof PaymentTransactionFlowState;

export type TransitionName =
  | 'NETWORK_STATUS_PENDING'
  | 'NETWORK_STATUS_PROCESSING'
  | 'NETWORK_STATUS_RESULT'
  | 'NETWORK_STATUS_UNEXPECTED'
  | 'NETWORK_STATUS_NO_TRANSACTION'
  | 'OPTIMISTIC_UPDATE_PROCESSING'
  | 'OPTIMISTIC_UPDATE_TIMEOUT'
  | 'MARK_AS_DISPLAYED'
  | 'UNMARK_AS_DISPLAYED'
  | 'MARK_AS_HANDLED';

type Place = {
  status: PaymentTransactionFlowState;
  /** The customer has seen that the request has come this far. */
  displayed: boolean;
};

export type PaymentRequest = Place & {
  requestId: string;
  /** For customer service: every transition, oldest first. */
  debugHistory: {
    previousState: string | null;
    nextState: string;
    action: TransitionName;
    date: string;
  }[];
};

export const createPaymentRequest = (
  requestId: string,
  action: TransitionName,
  now: Date,
): PaymentRequest => {
  const place: Place = { status: 'PENDING_USER_AUTHORIZATION', displayed: false };
  return {
    ...place,
    requestId,
    debugHistory: [{ previousState: null, nextState: describe(place), action, date: String(now) }],
  };
};

export function movePaymentRequest(
  request: PaymentRequest,
  place: Partial<Place>,
  action: TransitionName,
  now: Date,
): PaymentRequest {
  const next = { ...request, ...place };
  const transition = {
    previousState: describe(request),
    nextState: describe(next),
    action,
    date: String(now),
  };
  return { ...next, debugHistory: [...request.debugHistory, transition] };
}

const describe = ({ status, displayed }: Place) => `${status} (displayed: ${displayed})`;

/** What an answer of the back end means for the request on this device. */
export function transitionOfPoll(
  status?: Status | null,
  requestId?: string | null,
): TransitionName {
  if (!status || !requestId) return 'NETWORK_STATUS_NO_TRANSACTION';
  switch (status) {
    case Status.Created:
    case Status.Pending:
      return 'NETWORK_STATUS_PENDING';
    case Status.Processing:
    case Status.Authorized:
      return 'NETWORK_STATUS_PROCESSING';
    case Status.Rejected:
    case Status.Approved:
    case Status.ApprovalTimeout:
    case Status.AuthorizationTimeout:
    case Status.CancelledByUser:
    case Status.CancelledByHarvelGroup:
      return 'NETWORK_STATUS_RESULT';
    default:
      return 'NETWORK_STATUS_UNEXPECTED';
  }
}

/**
 * Whether that answer tells of the place where the request is. Answers can be older than it when another tab is ahead,
 * and newer when the customer left before seeing the request move on.
 */
export function fitsPlace(answer: TransitionName, place: PaymentTransactionFlowState): boolean {
  if (place === 'PENDING_USER_AUTHORIZATION') return answer === 'NETWORK_STATUS_PENDING';
  // The phone runs ahead of the back end here.
  if (place === 'PROCESSING_BY_HARVEL') return true;
  return answer === 'NETWORK_STATUS_RESULT';
}

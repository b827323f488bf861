/*
 * Keeps the one payment request that is under way and a short history of earlier ones. A request
 * moves from pending through processing to its result, driven by polls and by the app's own
 * optimistic updates, and each move clears `displayed` so that the new state can be shown. Screens
 * mark a state as displayed, and finishing puts the request into the history.
 */
import type { SeamlessPayTransactionStatus } from '@/api/schema/enums';
import type { SliceCreator } from '@/app/store/slice';
import { Tracing, type TracingTransaction } from '@/identity/tracing/tracing';
import {
  createPaymentRequest,
  movePaymentRequest,
  type PaymentRequest,
  type TransitionName,
  transitionOfPoll,
} from '../domain/paymentRequestFlow';

const LONGEST_HISTORY = 5;

type PaymentRequestState = {
  currentTransaction: PaymentRequest | null;
  /** The last handled requests, newest first. */
  historicTransactions: PaymentRequest[];
  /** Measures how long the back end takes. */
  requestTracing: TracingTransaction | null;
};

export type PaymentRequestSlice = PaymentRequestState & {
  updateByNewTransactionPoll(
    status?: SeamlessPayTransactionStatus | null,
    requestId?: string | null,
  ): void;
  startOptimisticProcessing(): void;
  startOptimisticTimeout(): void;
  markCurrentStateAsDisplayed(): void;
  /** Shows the request again to a customer who comes back to it. */
  resumeTransaction(): void;
  markTransactionAsHandled(): void;
  resetPaymentRequestSlice(): void;
};

const INITIAL_STATE: PaymentRequestState = {
  currentTransaction: null,
  historicTransactions: [],
  requestTracing: null,
};

/** Reports come in any order: each transition decides by itself whether it applies. */
export const paymentRequestSlice: SliceCreator<PaymentRequestSlice> = (set, get) => {
  const startPending = (requestId: string, action: TransitionName) => {
    // The first request wins: repeated polls for it don't start it over, and another ID has to
    // wait until this one is finished.
    if (get().currentTransaction) return;
    set({ currentTransaction: createPaymentRequest(requestId, action, new Date()) });
  };

  const startProcessing = (action: TransitionName) => {
    const request = get().currentTransaction;
    // Also stops repeats: after an optimistic update, the 'authorized' poll finds the request
    // already processing, so tracing isn't started twice.
    if (request?.status !== 'PENDING_USER_AUTHORIZATION') return;
    // Who has closed the app between the press and its answer comes back to a payment that is under way.
    if (!request.displayed && action !== 'NETWORK_STATUS_PROCESSING') return;
    set({
      currentTransaction: movePaymentRequest(
        request,
        { status: 'PROCESSING_BY_HARVEL', displayed: false },
        action,
        new Date(),
      ),
      requestTracing: Tracing.startTransaction({ name: 'process_payment_request' }),
    });
  };

  const showResult = (action: TransitionName) => {
    const { currentTransaction: request, requestTracing } = get();
    // A repeated result must not clear `displayed`, or a result the customer has already seen
    // would count as new. A pending request does pass, so processing can be skipped.
    if (request?.status === 'RESULT_FROM_HARVEL') return;
    requestTracing?.end?.();
    if (!request) return;
    set({
      currentTransaction: movePaymentRequest(
        request,
        { status: 'RESULT_FROM_HARVEL', displayed: false },
        action,
        new Date(),
      ),
    });
  };

  // The newest goes in front before the cut, so with five kept, a sixth pushes out the oldest.
  // Without a current request nothing changes, which lets empty polls repeat freely.
  const finish = () =>
    set(({ currentTransaction: request, historicTransactions }) =>
      request
        ? {
            currentTransaction: null,
            historicTransactions: [request, ...historicTransactions].slice(0, LONGEST_HISTORY),
          }
        : {},
    );

  // Leaves the status as it is, but still records the action in the request's history.
  const setDisplayed = (request: PaymentRequest, displayed: boolean, action: TransitionName) =>
    set({ currentTransaction: movePaymentRequest(request, { displayed }, action, new Date()) });

  return {
    ...INITIAL_STATE,
    updateByNewTransactionPoll(status, requestId) {
      const transition = transitionOfPoll(status, requestId);
      // The `!` relies on `transitionOfPoll` naming the pending transition only for polls that
      // carry an ID. Whatever is none of the three transitions finishes the request.
      if (transition === 'NETWORK_STATUS_PENDING') startPending(requestId!, transition);
      else if (transition === 'NETWORK_STATUS_PROCESSING') startProcessing(transition);
      else if (transition === 'NETWORK_STATUS_RESULT') showResult(transition);
      else finish();
    },
    startOptimisticProcessing: () => startProcessing('OPTIMISTIC_UPDATE_PROCESSING'),
    // Differs from optimistic processing only in the action that is recorded.
    startOptimisticTimeout: () => startProcessing('OPTIMISTIC_UPDATE_TIMEOUT'),
    markCurrentStateAsDisplayed() {
      const request = get().currentTransaction;
      if (request) setDisplayed(request, true, 'MARK_AS_DISPLAYED');
    },
    // A request not yet displayed is left alone. A displayed result has been seen and is finished;
    // a displayed request in an earlier state becomes undisplayed again.
    resumeTransaction() {
      const request = get().currentTransaction;
      if (!request?.displayed) return;
      if (request.status === 'RESULT_FROM_HARVEL') finish();
      else setDisplayed(request, false, 'UNMARK_AS_DISPLAYED');
    },
    markTransactionAsHandled: finish,
    // Empties the history as well, which finishing a request doesn't.
    resetPaymentRequestSlice: () => set(INITIAL_STATE),
  };
};

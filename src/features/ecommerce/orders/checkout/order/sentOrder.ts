import { getCustomer } from '@/app/cache/changes/customer';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { createUUID } from '@/app/helpers/createUUID';
import { encryptedStoreStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';
import { refetchBasket } from '@/features/ecommerce/basket';
import { refetchOrders } from '../../data/refetchOrders';
import type { PlacedOrder } from '../checkoutParameters';
import type { Attempt } from './findPlaced';

type SentOrder = Attempt & {
  customer: string;
  /** The run of the app that still waits for its answer. */
  waitingRun: string | null;
  /** The run that has confirmed it to the customer. */
  toldBy?: string;
};

const THIS_RUN = createUUID();

/**
 * The last order that was sent. It outlives the page: the customer has to hear how it ended. Once confirmed it stays until
 * the next one, since no tab can know whether another one has yet to lead from its summary to the confirmation.
 */
const useSentOrder = createPersistedStore<{ sent: SentOrder | null }>(() => ({ sent: null }), {
  name: 'pekto-sent-order',
  storage: encryptedStoreStorage,
  onRestored(store) {
    const { sent, _hasHydrated: isByAnotherTab } = store.getState();
    if (isByAnotherTab && sent?.toldBy) readAnew();
  },
});

export function readAnew() {
  void refetchBasket(UNSAFE_QUERY_CLIENT_REF);
  void refetchOrders(UNSAFE_QUERY_CLIENT_REF);
}

export const rememberSentOrder = (attempt: Attempt) =>
  useSentOrder.setState({ sent: { ...attempt, customer: getCustomer(), waitingRun: THIS_RUN } });

const isOf = (sent: SentOrder | null, orderId: string | undefined): sent is SentOrder =>
  sent?.order.orderId === orderId && sent?.customer === getCustomer();

export function findSentOrder(orderId: string): Attempt | undefined {
  const { sent } = useSentOrder.getState();
  return isOf(sent, orderId) && !sent.toldBy ? sent : undefined;
}

/** Its end is known. Gives it to the first who says so: one message is enough. */
export function takeSentOrder(
  orderId: string,
  { isPlaced }: { isPlaced: boolean },
): PlacedOrder | undefined {
  const order = findSentOrder(orderId)?.order;
  if (order)
    useSentOrder.setState(({ sent }) => ({
      sent: isPlaced && sent ? { ...sent, toldBy: THIS_RUN } : null,
    }));
  return order;
}

/** Whoever waited for it has given up. */
export const leaveInDoubt = () =>
  useSentOrder.setState(({ sent }) => ({ sent: sent && { ...sent, waitingRun: null } }));

/** That of another run, or one for which nobody waits any more: this tab doesn't know its end yet. */
export const useOrderInDoubt = (): Attempt | null =>
  useSentOrder(({ sent }) =>
    sent && sent.customer === getCustomer() && !sent.toldBy && sent.waitingRun !== THIS_RUN
      ? sent
      : null,
  );

/** For a summary whose order is no longer the basket. Neither of both: it was put aside, or confirmed in this tab. */
export const useEndOfOrder = (orderId: string | undefined) =>
  useSentOrder(({ sent }): { isAwaited: boolean; confirmedElsewhere?: PlacedOrder } => {
    if (!isOf(sent, orderId)) return { isAwaited: false };
    return {
      isAwaited: !sent.toldBy,
      confirmedElsewhere: sent.toldBy && sent.toldBy !== THIS_RUN ? sent.order : undefined,
    };
  });

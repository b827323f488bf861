import { getCustomer } from '@/app/cache/changes/customer';
import { createUUID } from '@/app/helpers/createUUID';
import { encryptedStoreStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';
import type { PlacedOrder } from '../checkoutParameters';

type SentOrder = {
  customer: string;
  order: PlacedOrder;
  /** The run of the app that still waits for its answer. */
  waitingRun: string | null;
  /** The run that has confirmed it to the customer. Other tabs still show what was before. */
  toldBy?: string;
};

const THIS_RUN = createUUID();

/** An order whose answer hasn't come. It outlives the page: the customer has to hear how it ended. */
const useSentOrder = createPersistedStore<{ sent: SentOrder | null }>(() => ({ sent: null }), {
  name: 'pekto-sent-order',
  storage: encryptedStoreStorage,
});

export const rememberSentOrder = (order: PlacedOrder) =>
  useSentOrder.setState({ sent: { customer: getCustomer(), order, waitingRun: THIS_RUN } });

export function findSentOrder(orderId: string): PlacedOrder | undefined {
  const { sent } = useSentOrder.getState();
  return sent?.order.orderId === orderId && !sent.toldBy ? sent.order : undefined;
}

/** Its end is known. Gives it to the first who says so: one message is enough. */
export function takeSentOrder(
  orderId: string,
  { isPlaced }: { isPlaced: boolean },
): PlacedOrder | undefined {
  const order = findSentOrder(orderId);
  if (order)
    useSentOrder.setState(({ sent }) => ({
      sent: isPlaced && sent ? { ...sent, toldBy: THIS_RUN } : null,
    }));
  return order;
}

export const forgetSentOrder = () => useSentOrder.setState({ sent: null });

/** Whoever waited for it has given up. */
export const leaveInDoubt = () =>
  useSentOrder.setState(({ sent }) => ({ sent: sent && { ...sent, waitingRun: null } }));

/** That of another run, or one for which nobody waits any more: this tab doesn't know its end yet. */
export const useOrderInDoubt = () =>
  useSentOrder(({ sent }) =>
    sent && sent.customer === getCustomer() && (sent.toldBy ?? sent.waitingRun) !== THIS_RUN
      ? sent.order
      : null,
  );

/** The one that another tab has confirmed. */
export function useOrderPlacedElsewhere(orderId: string | undefined): PlacedOrder | null {
  const order = useOrderInDoubt();
  return order && order.orderId === orderId && !findSentOrder(orderId) ? order : null;
}

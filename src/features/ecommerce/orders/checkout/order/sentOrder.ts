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
  return sent?.order.orderId === orderId ? sent.order : undefined;
}

/** Gives it to the first who asks: one message is enough. */
export function takeSentOrder(orderId: string): PlacedOrder | undefined {
  const order = findSentOrder(orderId);
  if (order) useSentOrder.setState({ sent: null });
  return order;
}

/** Whoever waited for it has given up. */
export const leaveInDoubt = () =>
  useSentOrder.setState(({ sent }) => ({ sent: sent && { ...sent, waitingRun: null } }));

/** That of an earlier run, or one for which nobody waits any more. */
export const useOrderInDoubt = () =>
  useSentOrder(({ sent }) =>
    sent && sent.customer === getCustomer() && sent.waitingRun !== THIS_RUN ? sent.order : null,
  );

import { encryptedStoreStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';
import type { AmendedDetails } from '../checkoutParameters';

/** What the customer has confirmed about the order that is being changed. It is sent together with the order. */
const useAmendedDetailsStore = createPersistedStore<{ details: AmendedDetails | null }>(
  () => ({ details: null }),
  { name: 'pekto-amended-details', storage: encryptedStoreStorage },
);

export const keepAmendedDetails = (details: AmendedDetails) =>
  useAmendedDetailsStore.setState({ details });

const NOTHING: Partial<AmendedDetails> = {};

/** Those of another order are nothing to this one. */
export function getAmendedDetailsOf(orderId: string): Partial<AmendedDetails> {
  const { details } = useAmendedDetailsStore.getState();
  return details?.orderId === orderId ? details : NOTHING;
}

export const forgetAmendedDetails = () => useAmendedDetailsStore.setState({ details: null });

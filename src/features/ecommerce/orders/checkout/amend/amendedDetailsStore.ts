import { encryptedStoreStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';
import type { AmendedDetails } from '../checkoutParameters';
import type { PlacedDetails } from './amendedDetails';

type Kept = {
  details: AmendedDetails | null;
  /** What the order said when they were confirmed. An older version of the app hasn't kept it. */
  placed?: PlacedDetails;
};

/** What the customer has confirmed about the order that is being changed. It is sent together with the order. */
const useAmendedDetailsStore = createPersistedStore<Kept>(() => ({ details: null }), {
  name: 'pekto-amended-details',
  storage: encryptedStoreStorage,
});

export const keepAmendedDetails = (
  details: AmendedDetails,
  { orderId, comment, phoneNumber, deliveryCarrierType }: PlacedDetails,
) =>
  useAmendedDetailsStore.setState({
    details,
    placed: { orderId, comment, phoneNumber, deliveryCarrierType },
  });

export const hasAmendedDetails = (orderId: string) =>
  useAmendedDetailsStore.getState().details?.orderId === orderId;

/** Those of another order are nothing to this one. Nor are those that another phone has sent anew since. */
export function getAmendedDetailsOf(order: PlacedDetails): Partial<AmendedDetails> {
  const { details, placed } = useAmendedDetailsStore.getState();
  if (details?.orderId !== order.orderId) return {};
  const { carrierType, homeDelivery } = details;
  const isAsBefore = (name: keyof PlacedDetails) =>
    !placed || (order[name] || null) === (placed[name] || null);
  return {
    carrierType: isAsBefore('deliveryCarrierType') ? carrierType : undefined,
    homeDelivery: {
      comment: isAsBefore('comment') ? homeDelivery?.comment : undefined,
      selectedPhoneNumber: isAsBefore('phoneNumber')
        ? homeDelivery?.selectedPhoneNumber
        : undefined,
    },
  };
}

export const forgetAmendedDetails = () => useAmendedDetailsStore.setState({ details: null });

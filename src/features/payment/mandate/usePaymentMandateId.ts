import { useAppStorageString } from '@/app/storage/useAppStorage';

/** The mandate that the customer went to sign. It has to be known still when the app starts anew on the way back. */
export function usePaymentMandateId() {
  const [mandateId, setPaymentMandateId] = useAppStorageString('PAYMENT_MANDATE_ID');
  return { mandateId, setPaymentMandateId };
}

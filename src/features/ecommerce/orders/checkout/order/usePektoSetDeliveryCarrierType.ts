import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { PEKTO_BASKET_KEYS } from '@/features/ecommerce/basket';
import { pektoSetDeliveryCarrierTypeDocument } from '../../operations';

/** The boxes that an order comes in. */
export function usePektoSetDeliveryCarrierType() {
  const { mutateAsync, isPending } = useCreateMutation({
    document: pektoSetDeliveryCarrierTypeDocument,
    mutationKey: PEKTO_BASKET_KEYS.pektoSetDeliveryCarrierType,
  });
  return { setCarrierType: mutateAsync, isSettingCarriertype: isPending };
}

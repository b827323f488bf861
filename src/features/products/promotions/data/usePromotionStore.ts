import { isValidString } from '@/app/text/isString';
import { useDKMPreferredStore } from '@/features/stores';

/** Promotions differ from store to store. Until the customer's is known there is nothing to ask. */
export function usePromotionStore() {
  const { preferredStoreID, isPlaceLoading } = useDKMPreferredStore();
  return {
    placeId: preferredStoreID ?? '',
    isKnown: isValidString(preferredStoreID),
    isPlaceLoading,
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import type { PektoFilterByPromoType } from '@/api/schema';
import { useOpening } from '@/navigation/useOpening';
import { usePektoProductFilterActions } from './productFilterStore';

/**
 * For a screen with results: it begins and ends without filters, since another list may still be open in another tab.
 * And it says which promotions its filters are for.
 */
export function useFreshFilters(promoType: PektoFilterByPromoType | undefined) {
  const { resetFilters, setPromoTypeFilter } = usePektoProductFilterActions();
  useFocusEffect(useCallback(() => setPromoTypeFilter(promoType), [promoType, setPromoTypeFilter]));
  useOpening(resetFilters);
  useLayoutEffect(() => resetFilters, [resetFilters]);
}

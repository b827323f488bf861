import { useEffect } from 'react';
import type { PektoFilterByPromoType } from '@/api/schema';
import { usePektoProductFilterActions } from './productFilterStore';

/** For a screen with results: it says which promotions its filters are for, and leaves no filter behind. */
export function useFreshFilters(promoType: PektoFilterByPromoType | undefined) {
  const { resetFilters, setPromoTypeFilter } = usePektoProductFilterActions();
  useEffect(() => setPromoTypeFilter(promoType), [promoType, setPromoTypeFilter]);
  useEffect(() => resetFilters, [resetFilters]);
}

import { useMemo } from 'react';
import { formatDate } from '@/app/dates/formatDate';
import { useBasketCatalogue } from '@/features/ecommerce/basket';
import type { PromotionLine } from '@/features/products';

/** What is over on the day of the handover gives no discount. Without a reserved time all promotions count. */
export function usePromotionsAtHandover(promotions: readonly PromotionLine[] | null | undefined) {
  const catalogue = useBasketCatalogue();
  const handoverDate = catalogue.is === 'some' ? catalogue.value.handoverDate : undefined;
  return useMemo(() => leaveOutOver(promotions ?? [], handoverDate), [handoverDate, promotions]);
}

/** `day`: "20240305" */
export const leaveOutOver = (promotions: readonly PromotionLine[], day: string | undefined) =>
  promotions.filter(
    ({ endDate }) => !day || !endDate || formatDate(endDate, { format: 'yyyyMMdd' }) >= day,
  );

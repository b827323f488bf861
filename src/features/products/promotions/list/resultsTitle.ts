import { translate } from '@/i18n/engine';
import { isProduct, isPromotion } from '../aggregatedPromotion';

/** "12 actions", "3 Products" or, if there are both, "15 Products and promotions". */
export function getResultsTitle(items: readonly object[], count: number): string {
  if (count === 0) return '';
  const kind = !items.some(isProduct)
    ? 'Promotion'
    : items.some(isPromotion)
      ? 'ProductsAndPromotions'
      : 'Product';
  return translate(`dkm:Stores.PromotionsFolderDetail.Subtitle.${kind}`, { count });
}

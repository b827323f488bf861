import { PektoShopName, PromotionType } from '@/api/schema/enums';
import { usePektoBasket } from '@/features/ecommerce/basket';
import type { CountedLine, YeltoBasicProduct } from '@/features/products';
import { type PromotionAddress, usePektoPromotionById } from './usePektoPromotionById';
import { useLinesInPromotion } from './useLinesInPromotion';

type Promotions = YeltoBasicProduct['promotions'];

const NONE: PromotionAddress = { promotionId: '', version: '', shopName: PektoShopName.Reduz };

/**
 * What the basket holds that counts with a product. Only a promotion knows its products: until they have come, nobody
 * can say. A line that counts for two promotions stands there for each of them.
 */
export function useLinesBesideProduct({
  id,
  promotions,
}: Pick<YeltoBasicProduct, 'id' | 'promotions'>): CountedLine[] | undefined {
  const { basketItems } = usePektoBasket();
  const hasOthers = basketItems.some(({ productId }) => productId !== id);
  const [first, second] = hasOthers ? findShared(promotions) : [];
  const linesOfFirst = useLinesOf(first);
  const linesOfSecond = useLinesOf(second);
  return linesOfFirst && linesOfSecond && [...linesOfFirst, ...linesOfSecond];
}

function useLinesOf(promotion = NONE): CountedLine[] | undefined {
  const { productIds, products } = usePektoPromotionById(promotion);
  const lines = useLinesInPromotion({ ...promotion, productIds, products });
  return promotion !== NONE && productIds.length === 0 ? undefined : lines;
}

/** Those over several products, each once: a promotion has a line for each of its tiers. */
function findShared(promotions: Promotions): PromotionAddress[] {
  const shared = new Map<string, PromotionAddress>();
  for (const promotion of promotions ?? []) {
    const { hasMultipleProducts, promotionType, promotionId, version, shopName } = promotion;
    const isPrice = promotionType !== PromotionType.FreeProduct;
    if (hasMultipleProducts && isPrice && version && shopName)
      shared.set(promotionId, { promotionId, version, shopName });
  }
  return [...shared.values()];
}

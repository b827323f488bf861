import { PektoShopName, PromotionType } from '@/api/schema/enums';
import { usePektoBasket } from '@/features/ecommerce/basket';
import type { CountedLine, YeltoBasicProduct } from '@/features/products';
import { type PromotionAddress, usePektoPromotionById } from './usePektoPromotionById';
import { useLinesInPromotion } from './useLinesInPromotion';

const NONE: PromotionAddress = { promotionId: '', version: '', shopName: PektoShopName.Reduz };

/**
 * What the basket holds that counts with a product. Only the promotion knows its products: until it has come, nobody
 * can say.
 */
export function useLinesBesideProduct({
  id,
  promotions,
}: Pick<YeltoBasicProduct, 'id' | 'promotions'>): CountedLine[] | undefined {
  const { basketItems } = usePektoBasket();
  const hasOthers = basketItems.some(({ productId }) => productId !== id);
  const shared = promotions?.find(
    ({ hasMultipleProducts, promotionType }) =>
      hasMultipleProducts && promotionType !== PromotionType.FreeProduct,
  );
  const { promotionId, version, shopName } = shared ?? {};
  const isAsked = Boolean(hasOthers && promotionId && version && shopName);
  const address = isAsked ? ({ promotionId, version, shopName } as PromotionAddress) : NONE;
  const { productIds, products } = usePektoPromotionById(address);
  const lines = useLinesInPromotion({ promotionId: address.promotionId, productIds, products });
  return isAsked && productIds.length === 0 ? undefined : lines;
}

import type { GetPektoBasketQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { DELIVERY_ADDRESS_KEYS } from '@/features/profile';

export const PEKTO_BASKET_CONTEXT_KEYS = {
  pektoBasketContext: DELIVERY_ADDRESS_KEYS.pektoBasketContext,
};

export const PEKTO_PRODUCT_BOOST_DATA_KEYS = {
  pektoProductBoostData: createQueryKey({ name: 'pektoProductBoostData', languageAware: true }),
};

/** Only the first is the key of a query; the others name changes. */
export const PEKTO_BASKET_KEYS = {
  pektoBasket: createQueryKey<GetPektoBasketQuery>({ name: 'pektoBasket', languageAware: true }),
  pektoAddProductToBasket: createQueryKey({ name: 'pektoAddProductToBasket' }),
  pektoAddProductsToBasket: createQueryKey({ name: 'pektoAddProductsToBasket' }),
  pektoUpdateProductFromBasket: createQueryKey({ name: 'pektoUpdateProductFromBasket' }),
  pektoAddCommentToProductFromBasket: createQueryKey({
    name: 'pektoAddCommentToProductFromBasket',
  }),
  pektoEmptyBasketV2: createQueryKey({ name: 'pektoEmptyBasketV2' }),
  pektoApplyPromotionCode: createQueryKey({ name: 'pektoApplyPromotionCode' }),
  pektoDeletePromotionCode: createQueryKey({ name: 'pektoDeletePromotionCode' }),
  pektoSetDeliveryCarrierType: createQueryKey({ name: 'pektoSetDeliveryCarrierType' }),
};

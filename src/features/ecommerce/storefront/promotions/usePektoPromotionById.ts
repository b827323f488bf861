import { useMemo } from 'react';
import type { PektoPromotionByIdQuery, PektoShopName } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { isNotNullish } from '@/app/helpers/values';
import {
  isTerraviShopSelected,
  PEKTO_PROMOTIONS_KEYS,
  useBasketCatalogue,
  usePektoBasketContextCatalogIds,
} from '@/features/ecommerce/basket';
import { mapPektoPromotionsToProductPromotions } from '@/features/products';
import { useProductPages } from '../data/useProductPages';
import { formatPeriod } from '../domain/formatPeriod';
import { pektoPromotionByIdDocument } from '../operations';

/** What names a promotion of the web shop. */
export type PromotionAddress = { promotionId: string; version: string; shopName: PektoShopName };

const getPage = ({ pektoPromotionById }: PektoPromotionByIdQuery) => pektoPromotionById?.products;

/** A promotion with its tiers and all its products. */
export function usePektoPromotionById(address: PromotionAddress) {
  const { dkmCatalogId, terraviCatalogId } = usePektoBasketContextCatalogIds() ?? {};
  const catalogId = isTerraviShopSelected(address.shopName) ? terraviCatalogId : dkmCatalogId;
  const { firstPage, ...pages } = useProductPages({
    document: pektoPromotionByIdDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoPromotionById,
    variables: mapAnswer(useBasketCatalogue(), (catalogue) => ({
      limit: DEFAULT_PAGE_SIZE,
      ...catalogue,
      ...(catalogId && { catalogId }),
      ...address,
    })),
    enabled: address.promotionId !== '',
    getPage,
  });
  const promotion = firstPage?.pektoPromotionById;
  return {
    ...pages,
    // A tier doesn't say itself when it is over.
    steps: useMemo(
      () =>
        mapPektoPromotionsToProductPromotions(promotion?.steps?.filter(isNotNullish)).map(
          (step) => ({ ...step, endDate: promotion?.endDate }),
        ),
      [promotion],
    ),
    productIds: promotion?.productIds ?? EMPTY_ARRAY,
    ...formatPeriod(promotion ?? {}),
  };
}

import { useMemo } from 'react';
import type { PektoCategoriesFlatQuery } from '@/api/schema';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotNullish } from '@/app/helpers/values';
import {
  PEKTO_ASSORTMENT_KEYS,
  useIsChoosingShop,
  usePektoBasketContext,
} from '@/features/ecommerce/basket';
import { pektoCategoriesFlatDocument } from '../operations';
import { flatCategoryListToHierarchy } from './categoryTree';

type AssortmentOptions = {
  catalogId?: string | null;
  /** None: the first level. */
  parentCategoryId?: string | null;
  enabled?: boolean;
};

const selectCategories = ({ pektoCategoriesFlat }: PektoCategoriesFlatQuery) =>
  (pektoCategoriesFlat ?? []).filter(isNotNullish);

/** One level of a catalogue's categories. The whole tree comes with the first question. */
export function useAssortment({ catalogId, parentCategoryId, enabled = true }: AssortmentOptions) {
  const context = usePektoBasketContext();
  const query = useCreateQuery({
    document: pektoCategoriesFlatDocument,
    queryKey: PEKTO_ASSORTMENT_KEYS.pektoAssortment,
    variables: catalogId ? { catalogId } : { is: 'none' },
    enabled,
    select: selectCategories,
  });
  // The shop before has other categories: one of them would lead nowhere in the new one.
  const isChoosingShop = useIsChoosingShop();
  const { data } = query;
  const assortment = useMemo(
    () => flatCategoryListToHierarchy(data ?? [], parentCategoryId),
    [data, parentCategoryId],
  );
  return {
    assortment,
    ...getAnswerState(query),
    isLoading: isChoosingShop || query.isLoading || context.isLoading,
  };
}

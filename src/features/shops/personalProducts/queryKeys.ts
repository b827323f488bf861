/*
 * Builds the cache keys of three generated lists, each a function of optional variables that marks
 * its key as language-aware.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type { GetGeneratedMostBoughtProductsQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/**
 * The caller names Data, since no argument carries it.
 */
const keyOf =
  <Data>(name: string) =>
  (variables?: object) =>
    createQueryKey<Data>({ name, languageAware: true, variables });

export const DKM_GENERATED_LISTS_KEYS = {
  lastReceipt: keyOf('dkmLastReceipt'),
  mostBought: keyOf<InfiniteData<GetGeneratedMostBoughtProductsQuery>>('dkmMostBought'),
  smartShoppingList: keyOf('dkmSmartShoppingList'),
};

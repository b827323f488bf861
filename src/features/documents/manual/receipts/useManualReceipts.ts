/*
 * Loads the receipts page by page, flattens the pages with selectReceipts and groups the flat rows
 * for the current language. The cache itself keeps the raw pages, since select shapes only what
 * the hook receives; useManualReceipt therefore applies selectReceipts again to what it reads from
 * the cache.
 */
import type { InfiniteData } from '@tanstack/react-query';
import { useMemo } from 'react';
import type { GetReceiptsQuery, GetReceiptsQueryVariables, ReceiptFragment } from '@/api/schema';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { groupAndSortReceipts } from '../../digital/groupAndSortReceipts';
import { getReceiptsDocument } from '../../operations';
import { MANUAL_RECEIPTS_KEYS } from '../manualDocumentKeys';
import { getNextPage, MANUAL_PAGES } from '../manualPages';

export type Receipt = ReceiptFragment;

/**
 * A page whose receipts are null adds no rows: pages with two rows, null and one row give three.
 */
export const selectReceipts = ({ pages }: InfiniteData<GetReceiptsQuery>): readonly Receipt[] =>
  pages.flatMap(({ receipts }) => receipts?.nodes ?? []);

/** The receipts that the customer keeps by hand, by month. */
export function useManualReceipts() {
  const { locale } = useAppLanguage();
  // The shared EMPTY_ARRAY stays the same object while there is no data, so the useMemo below
  // doesn't group again on each render.
  const { data: receipts = EMPTY_ARRAY, ...query } = useCreateInfiniteQuery<
    GetReceiptsQuery,
    GetReceiptsQueryVariables,
    readonly Receipt[],
    { page: number } | undefined
  >({
    ...MANUAL_PAGES,
    document: getReceiptsDocument,
    queryKey: MANUAL_RECEIPTS_KEYS.manualReceipts,
    getNextPageParam: ({ receipts: page }) => getNextPage(page?.pageInfo),
    select: selectReceipts,
  });
  return {
    ...query,
    receipts: useMemo(() => groupAndSortReceipts(receipts, locale), [receipts, locale]),
    /** Holds for customers without an account only. */
    hasReachedMaxUnregisteredReceipts:
      receipts.length >= RemoteConfig.getValue('maxReceipts').asNumber(),
  };
}

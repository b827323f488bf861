/*
 * Loads the warranties page by page, flattens the loaded pages into one list and groups that list
 * into sections with translated titles. The flattening is shared with `useManualWarranty`, which
 * searches the same cached pages for a single warranty.
 */
import type { InfiniteData } from '@tanstack/react-query';
import { useMemo } from 'react';
import type {
  GetWarrantiesQuery,
  GetWarrantiesQueryVariables,
  WarrantyFragment,
} from '@/api/schema';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { getWarrantiesDocument } from '../../operations';
import { MANUAL_WARRANTIES_KEYS } from '../manualDocumentKeys';
import { getNextPage, MANUAL_PAGES } from '../manualPages';
import { groupWarranties } from './groupWarranties';

export type Warranty = WarrantyFragment;

/**
 * A page without `warranties` or `nodes` adds nothing: pages with 2, null and 1 nodes give a list
 * of 3.
 */
export const selectWarranties = ({
  pages,
}: InfiniteData<GetWarrantiesQuery>): readonly Warranty[] =>
  pages.flatMap(({ warranties }) => warranties?.nodes ?? []);

/** The warranties that the customer keeps by hand: those that hold, and those that are over. */
export function useManualWarranties() {
  const { t } = useTranslation();
  // The shared empty list keeps its reference between renders, so the memo below doesn't run again
  // while there is no data.
  const { data: warranties = EMPTY_ARRAY, ...query } = useCreateInfiniteQuery<
    GetWarrantiesQuery,
    GetWarrantiesQueryVariables,
    readonly Warranty[],
    { page: number } | undefined
  >({
    ...MANUAL_PAGES,
    document: getWarrantiesDocument,
    queryKey: MANUAL_WARRANTIES_KEYS.manualWarranties,
    getNextPageParam: ({ warranties: page }) => getNextPage(page?.pageInfo),
    select: selectWarranties,
  });
  const sections = useMemo(
    () =>
      groupWarranties(warranties).map(({ title, data }) => ({
        title: t(`Profile.Warranties.Overview.SectionBreakValue.${title}`),
        data,
      })),
    [warranties, t],
  );
  // The limit is compared with the loaded warranties, not with the sections: at a limit of 10,
  // nine give false and ten give true.
  return {
    ...query,
    warranties: sections,
    /** Holds for customers without an account only. */
    hasReachedMaxUnregisteredWarranties:
      warranties.length >= RemoteConfig.getValue('maxWarranties').asNumber(),
  };
}

import type { StoreTypeV3 } from '@/api/schema/enums';

/** Which documents the filter is for, and where it leads back to. */
export const FilterType = { RECEIPTS: 'RECEIPTS', WARRANTIES: 'WARRANTIES' } as const;

export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** What the customer looks for among the digital receipts or warranties. Dates read "2026-03-05T00:00". */
export type DocumentFilter = {
  storeType?: StoreTypeV3;
  /** The day of the purchase. */
  fromDate?: string;
  toDate?: string;
  /** As typed, or a number. */
  minAmount?: string | number;
  maxAmount?: string | number;
  /** The time that a warranty lasts. */
  startDate?: string;
  endDate?: string;
};

type OverviewParameters = { filters?: DocumentFilter };

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    RECEIPTS_OVERVIEW: OverviewParameters | undefined;
    WARRANTIES_OVERVIEW: OverviewParameters | undefined;
    DIGITAL_FILTER: { filters: DocumentFilter; filterType: FilterType };
    DIGITAL_FILTER_SHOPS: { filters: DocumentFilter; filterType: FilterType };
  }
}

export const getNumberOfFilters = (filter: DocumentFilter) =>
  Object.values(filter).filter((value) => value !== undefined && value !== null && value !== '')
    .length;

/** Receipts are kept for five years, and there are none from before March 2021. */
export function minimumReceiptDate(now = new Date()): Date {
  const fiveYearsAgo = new Date(now.getFullYear() - 5, now.getMonth(), now.getDate());
  const firstDay = new Date(2021, 2, 1);
  return fiveYearsAgo > firstDay ? fiveYearsAgo : firstDay;
}

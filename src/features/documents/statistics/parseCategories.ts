import type { IconSource } from '@/theme/icons/iconSource';
import { getCategoryIcon } from './statisticsCategories';
import type { PurchaseStatistics } from './usePurchaseStatistics';

type Statistics = NonNullable<PurchaseStatistics['statistics']>;

export type CategoryRow = {
  id: string;
  description: string;
  amount: number;
  currency: string;
  level: number;
  icon: IconSource;
  hasSubcategories: boolean;
};

/** On what money was spent in a month, the most first: within a category, or on the whole. */
export function parseCategories(
  statistics: Statistics,
  monthIndex: number,
  parentId: string | null,
): CategoryRow[] {
  const totalOf = (entry: Statistics[number]) => entry?.total?.[monthIndex];
  const childrenOf = (id: string | null) =>
    statistics.filter((entry) => (entry?.parentId ?? null) === id && !!totalOf(entry)?.amount);
  return childrenOf(parentId)
    .map((entry) => ({
      id: entry?.id ?? '',
      description: entry?.category?.description ?? '',
      amount: totalOf(entry)?.amount ?? 0,
      currency: totalOf(entry)?.currency ?? '',
      level: entry?.level ?? 0,
      icon: getCategoryIcon(entry?.id ?? ''),
      hasSubcategories: childrenOf(entry?.id ?? '').length > 0,
    }))
    .toSorted((one, other) => other.amount - one.amount);
}

import { sortChronologically } from '@/app/dates/moments';

type Warranty = { warrantyStartDate?: string | null; warrantyEndDate?: string | null };

export type WarrantySection<Document> = { title: 'Valid' | 'Expired'; data: Document[] };

/** Those that still hold, then the others, the last bought first. Without an end nobody can rely on it. */
export function groupAndSortWarranties<Document extends Warranty>(
  warranties: readonly Document[],
  now = Date.now(),
): WarrantySection<Document>[] {
  const sorted = warranties.toSorted((one, other) =>
    sortChronologically(one.warrantyStartDate, other.warrantyStartDate),
  );
  const groups = Map.groupBy(sorted, ({ warrantyEndDate }) =>
    Date.parse(warrantyEndDate ?? '') > now ? 'Valid' : 'Expired',
  );
  return (['Valid', 'Expired'] as const).flatMap((title) => {
    const data = groups.get(title);
    return data ? [{ title, data }] : [];
  });
}

import { PektoOrderBy } from '@/api/schema/enums';

/** For the sheet with which customers sort. */
export const PEKTO_PRODUCTS_SORTING_OPTIONS = [
  {
    sortOption: PektoOrderBy.MostRelevant,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.MostRelevant',
  },
  {
    sortOption: PektoOrderBy.PriceAscending,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.Price.Asc',
  },
  {
    sortOption: PektoOrderBy.UnitPriceAscending,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.UnitPrice.Asc',
  },
] as const;

/*
 * Lists the ways in which products, promotions and favourites can be sorted. The order of a list
 * matters: `useSortOrderBottomSheet` shows the options in this order and starts with the first
 * unless told otherwise.
 */
import {
  AggregatedPromotionsSortOption,
  FavoriteSortOption,
  SortOption,
  SortOrder,
} from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';

/**
 * `Option` narrows the type to one of the enums, so a chosen option keeps its enum type on the way
 * to the query.
 */
export type SortingOption<Option extends string = string> = {
  sortOption: Option;
  /** Null where there is only one way round. */
  sortOrder: SortOrder | null;
  /**
   * A key and not a text, so that it is translated when shown, in the language of that moment.
   */
  translationKey: TextKey;
};

/**
 * Also the beginning of `PRODUCTS_SORTING_OPTIONS`, so Relevance is at place 0 with and without an
 * account. `as const satisfies` checks the shape but keeps the exact values in the type.
 */
export const PRODUCTS_BASE_SORTING_OPTIONS = [
  {
    sortOption: SortOption.Relevance,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.Relevance',
  },
  {
    sortOption: SortOption.NutriScore,
    sortOrder: SortOrder.Desc,
    translationKey: 'Products.Sorting.Options.NutriScore',
  },
  {
    sortOption: SortOption.EcoScore,
    sortOrder: SortOrder.Desc,
    translationKey: 'Products.Sorting.Options.EcoScore',
  },
] as const satisfies readonly SortingOption[];

/**
 * `BasicPrice` occurs twice, so an option is told apart by its order as well, or by its place.
 * After the three base options these take places 3 to 6; Category is last, so the second brand can
 * drop it without moving the others.
 */
export const PRODUCTS_PRICING_SORTING_OPTIONS = [
  {
    sortOption: SortOption.BasicPrice,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.BasicPrice.Asc',
  },
  {
    sortOption: SortOption.BasicPrice,
    sortOrder: SortOrder.Desc,
    translationKey: 'Products.Sorting.Options.BasicPrice.Desc',
  },
  {
    sortOption: SortOption.MeasurementUnitPrice,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.MeasurementUnitPrice',
  },
  {
    sortOption: SortOption.Category,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.Category',
  },
] as const satisfies readonly SortingOption[];

/** Prices are for customers with an account. */
export const PRODUCTS_SORTING_OPTIONS = [
  ...PRODUCTS_BASE_SORTING_OPTIONS,
  ...PRODUCTS_PRICING_SORTING_OPTIONS,
] as const;

/**
 * Uses an enum of its own, and none of these options has an order to choose.
 */
export const PROMO_SORTING_OPTIONS = [
  {
    sortOption: AggregatedPromotionsSortOption.Alphabetically,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.BrandnameAlphabetically',
  },
  {
    sortOption: AggregatedPromotionsSortOption.HighestSalesRank,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.Popularity',
  },
  {
    sortOption: AggregatedPromotionsSortOption.BenefitPercentage,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.BenefitPercentage',
  },
] as const satisfies readonly SortingOption[];

/**
 * Newest and oldest are two separate options, both ascending: the direction lies in the option,
 * not in `sortOrder`.
 */
export const FAVORITES_DKM_LIST_SORTING_OPTIONS = [
  {
    sortOption: FavoriteSortOption.LastAdded,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.Newest',
  },
  {
    sortOption: FavoriteSortOption.FirstAdded,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.Oldest',
  },
  {
    sortOption: FavoriteSortOption.Category,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.Category',
  },
] as const satisfies readonly SortingOption[];

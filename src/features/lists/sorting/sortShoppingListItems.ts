/*
 * Divides a list into ticked-off items, unavailable items and the rest, then hands the rest to
 * sortItems. That picks one of three layouts: by category, by walking route or as last added. Each
 * layout returns the same pair, sortedItems and unsortedItems, so the caller can spread it into
 * the result without knowing which one was used.
 */
import { type GetProductCategoriesQuery, ListSubTypeV2, SortOption } from '@/api/schema';
import { getCategoryIcon } from '@/features/search';
import type { translate } from '@/i18n/engine';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';
import { getUncheckedItems } from '../domain/listItems';
import type { ShoppingListItem } from '../domain/listTypes';

type Items = readonly ShoppingListItem[];
type RootCategory = Pick<
  NonNullable<GetProductCategoriesQuery['categories']>[number],
  'id' | 'name' | 'categoryType'
>;

export type ShoppingListSection = {
  /**
   * Text already translated, not a key.
   */
  title: string;
  /** Can be pressed; only what is ticked off has one. */
  subtitle?: string;
  icon?: IconSource;
  items: Items;
};

type Order = {
  sortOption: SortOption;
  /** In the order in which they are to stand. */
  rootCategories?: readonly RootCategory[];
  /** Whose aisles these are. */
  preferredStoreName?: string;
  t: typeof translate;
};

type ListToSort = Order & {
  items: Items;
  isLoading?: boolean;
  listSubType?: ListSubTypeV2 | null;
};

/** The items of a list in the sections in which the customer reads them. */
export function sortShoppingListItems({
  items,
  isLoading = false,
  listSubType,
  preferredStoreName,
  t,
  ...order
}: ListToSort) {
  // The set compares by reference, so it relies on getUncheckedItems handing back the very objects
  // it was given; copies would all end up as ticked off.
  const open = new Set(getUncheckedItems(items));
  // Only a Dkm list sets missing items apart, and a ticked-off item is never missing, so it can't
  // appear in two sections.
  const isMissing = (item: ShoppingListItem) =>
    listSubType === ListSubTypeV2.Dkm && open.has(item) && isUnavailable(item);
  // Filtering the original array keeps the order in which the items came in.
  const uncheckedItems = items.filter((item) => open.has(item) && !isMissing(item));
  // Other lists lose the store name below, which makes sorting by walking route fall back to last
  // added.
  const isOfStore = listSubType === ListSubTypeV2.Dkm || listSubType === ListSubTypeV2.Rilo;
  const checkedItems: ShoppingListSection = {
    title: t('ShoppingLists.AddList.SectionBreak.Title'),
    subtitle: t('ShoppingLists.AddList.SectionBreak.ClearButton'),
    items: items.filter((item) => !open.has(item)),
  };
  // The count leaves out unavailable items: of the eight in the test, a Dkm list has one ticked
  // off and two missing, which gives 5.
  return {
    isLoading,
    numberOfUncheckedItems: uncheckedItems.length,
    checkedItems,
    unavailableItems: section(
      'ShoppingList.Sorting.Unavailable',
      'FunctionalWarningCircle',
      items.filter(isMissing),
      t,
    ),
    ...sortItems(uncheckedItems, {
      ...order,
      t,
      preferredStoreName: isOfStore ? preferredStoreName : undefined,
    }),
  };
}

export type SortedShoppingListItems = ReturnType<typeof sortShoppingListItems>;

/** A store that says nothing about a product may well have it; one that doesn't know it has not. */
const isUnavailable = ({ product }: ShoppingListItem) =>
  Boolean(product?.technicalArticleNumber) &&
  (!product?.data || product.data.isAvailable === false);

function sortItems(
  items: Items,
  { sortOption, rootCategories = [], preferredStoreName, t }: Order,
) {
  // Until the categories are there the default empty array applies, and every item lands in the
  // unsorted section.
  if (sortOption === SortOption.Category) return sortByCategory(items, rootCategories, t);
  if (sortOption === SortOption.Walkroute && preferredStoreName)
    return sortByWalkingRoute(items, preferredStoreName, t);
  // Nothing is sorted here; the incoming order is taken as it is.
  return {
    sortedItems: [section('ShoppingList.Sorting.LastAdded', 'FunctionalClock', items, t)],
    unsortedItems: unsorted([], t),
  };
}

function sortByCategory(items: Items, rootCategories: readonly RootCategory[], t: Order['t']) {
  // Without the check on id, a category whose id is undefined would match items that have no
  // category either.
  const isIn = (item: ShoppingListItem, { id }: RootCategory) =>
    Boolean(id) && item.product?.data?.topCategoryId === id;
  // Sections follow the order of rootCategories, and the items within one follow the aisles.
  // Categories without items are left out.
  return {
    sortedItems: rootCategories
      .map((category): ShoppingListSection => ({
        title: category.name ?? '',
        icon: getCategoryIcon(category.categoryType),
        items: items.filter((item) => isIn(item, category)).toSorted(byAisle),
      }))
      .filter(({ items: ofCategory }) => ofCategory.length > 0),
    unsortedItems: unsorted(
      items.filter((item) => !rootCategories.some((category) => isIn(item, category))),
      t,
    ),
  };
}

function sortByWalkingRoute(items: Items, storeName: string, t: Order['t']) {
  // The aisle number itself serves as the test, so 0 is dropped: aisles 7, 3, 0 and 2 become 2, 3,
  // 7.
  const onTheWay = items.filter(getAisle).toSorted(byAisle);
  const layout = section('ShoppingList.Sorting.StoreLayout', 'FunctionalStoreLayout', onTheWay, t);
  return {
    sortedItems: [{ ...layout, title: `${layout.title} ${storeName}` }],
    unsortedItems: unsorted(
      items.filter((item) => !getAisle(item)),
      t,
    ),
  };
}

/** 0 says that the store doesn't know. */
const getAisle = ({ product }: ShoppingListItem) => product?.data?.walkRouteSequenceNumber ?? 0;
/**
 * An unknown aisle counts as 0 and comes first. That shows only within a category, as the walking
 * route takes such items out beforehand.
 */
const byAisle = (one: ShoppingListItem, other: ShoppingListItem) => getAisle(one) - getAisle(other);

const section = (
  title: TextKey,
  icon: IconSource,
  items: Items,
  t: Order['t'],
): ShoppingListSection => ({
  title: t(title),
  icon,
  items,
});

/**
 * Also called with an empty array, which gives a section with a title and no items.
 */
const unsorted = (items: Items, t: Order['t']) =>
  section('ShoppingList.Sorting.Unsorted', 'FunctionalOther', items, t);

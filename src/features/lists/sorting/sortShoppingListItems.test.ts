/*
 * Runs one fixed set of items through sortShoppingListItems with different options and compares
 * the titles and item ids of the sections that come out. The ticked-off item is expected in its
 * own section in every case.
 */
import { CategoryType, ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { showLanguage, translate } from '@/i18n/engine';
import type { ShoppingListItem } from '../domain/listTypes';
import { sortShoppingListItems } from './sortShoppingListItems';

// The expected titles are English texts, so the language must be set before the first translation.
beforeAll(() => showLanguage('en'));

type Data = { aisle?: number; category?: string; isAvailable?: boolean | null };

/**
 * Makes three kinds of item: with data left out it isn't counted as unavailable, with null it is a
 * product the store doesn't know, and with an object it has store data.
 */
const item = (id: string, data?: Data | null, completedAt: string | null = null) =>
  ({
    id,
    completedAt,
    product: {
      technicalArticleNumber: data === undefined ? '' : id,
      data: data && {
        isAvailable: data.isAvailable,
        topCategoryId: data.category,
        walkRouteSequenceNumber: data.aisle,
      },
    },
  }) as unknown as ShoppingListItem;

/**
 * Yoghurt's aisle 0 puts it first under Dairy, before cheese 3 and milk 7, but among the unsorted
 * by aisle. Cheese with null still counts as available. Done is unavailable too, yet being ticked
 * off keeps it out of that section.
 */
const ITEMS = [
  item('text'),
  item('gone', null),
  item('soldOut', { isAvailable: false, aisle: 1, category: 'dairy' }),
  item('milk', { aisle: 7, category: 'dairy' }),
  item('cheese', { aisle: 3, category: 'dairy', isAvailable: null }),
  item('yoghurt', { aisle: 0, category: 'dairy' }),
  item('soap', { aisle: 2, category: 'unheard of' }),
  item('done', { isAvailable: false }, '2026-01-01T10:00:00Z'),
];

/**
 * No item is a drink, so Drinks appears in no expectation; the category of soap is missing here on
 * purpose to leave it unsorted.
 */
const CATEGORIES = [
  { id: 'drinks', name: 'Drinks', categoryType: CategoryType.Drinks },
  { id: 'dairy', name: 'Dairy', categoryType: CategoryType.Dairy },
];

const { Relevance, Category, Walkroute } = SortOption;
const { Dkm, Rilo, Transversal } = ListSubTypeV2;

// Only the Dkm cases expect an Unavailable section; for the other sub types gone and soldOut stay
// among the rest.
test.each([
  [
    'main brand by aisle',
    { sortOption: Walkroute, listSubType: Dkm, preferredStoreName: 'Gent' },
    {
      Unavailable: 'gone soldOut',
      'Store Layout Gent': 'soap cheese milk',
      Unsorted: 'text yoghurt',
    },
  ],
  [
    'main brand by category',
    { sortOption: Category, listSubType: Dkm, rootCategories: CATEGORIES },
    { Unavailable: 'gone soldOut', Dairy: 'yoghurt cheese milk', Unsorted: 'text soap' },
  ],
  [
    'categories still on their way',
    { sortOption: Category, listSubType: Rilo },
    { Unsorted: 'text gone soldOut milk cheese yoghurt soap' },
  ],
  [
    'no store to walk through',
    { sortOption: Walkroute, listSubType: Rilo, preferredStoreName: '' },
    { 'Last Added': 'text gone soldOut milk cheese yoghurt soap' },
  ],
  [
    'no store of its own',
    { sortOption: Walkroute, listSubType: Transversal, preferredStoreName: 'Gent' },
    { 'Last Added': 'text gone soldOut milk cheese yoghurt soap' },
  ],
  [
    'last added',
    { sortOption: Relevance, listSubType: Dkm },
    { Unavailable: 'gone soldOut', 'Last Added': 'text milk cheese yoghurt soap' },
  ],
] as const)('a list in sections: %s', (_name, order, expected) => {
  const sorted = sortShoppingListItems({ items: ITEMS, ...order, t: translate });
  const sections = [sorted.unavailableItems, ...sorted.sortedItems, sorted.unsortedItems];
  // Empty sections are dropped before comparing. The joined ids pin the order within a section,
  // while toEqual doesn't look at the order of the keys.
  expect(
    Object.fromEntries(
      sections.flatMap(({ title, items }) =>
        items.length > 0 ? [[title, items.map(({ id }) => id).join(' ')]] : [],
      ),
    ),
  ).toEqual(expected);
  expect(sorted.checkedItems.items.map(({ id }) => id)).toEqual(['done']);
});

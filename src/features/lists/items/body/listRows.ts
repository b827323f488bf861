import type { ShoppingListItem } from '../../domain/listTypes';
import type {
  ShoppingListSection,
  SortedShoppingListItems,
} from '../../sorting/sortShoppingListItems';

export type SectionRow = Omit<ShoppingListSection, 'items'>;
/** Long lists are one run of rows, in which a section begins with its title. */
export type ListRow = ShoppingListItem | SectionRow;

export const isItemRow = (row: ListRow): row is ShoppingListItem => 'id' in row;

export const getRowType = (row: ListRow) => (isItemRow(row) ? 'item' : 'section');

export const getRowKey = (row: ListRow) => (isItemRow(row) ? row.id : row.title);

type Sections = Omit<SortedShoppingListItems, 'isLoading' | 'numberOfUncheckedItems'>;

const toRows = ({ items, ...header }: ShoppingListSection): ListRow[] =>
  items.length > 0 ? [header, ...items] : [];

/** What needs a decision comes first, what is done with last. */
export const mapShoppingListItemsToSectionedShoppingList = ({
  unavailableItems,
  sortedItems,
  unsortedItems,
  checkedItems,
}: Sections): ListRow[] =>
  [unavailableItems, ...sortedItems, unsortedItems, checkedItems].flatMap(toRows);

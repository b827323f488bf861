import { Unit } from '@/api/schema/enums';
import type { ShoppingListItem } from './listTypes';

type Item = ShoppingListItem | null | undefined;

/** All stays open for a product that isn't on the list. */
const describe = (item: Item) => ({
  isChecked: item ? !!item.completedAt : undefined,
  hasProductData: item ? !!item.product?.data : undefined,
  canChooseUnits: item ? item.product?.data?.orderUnit === Unit.PieceOrKilogram : undefined,
});

/** What the tile of a product shows of the main brand's list. */
export const formatDKMShoppingListItem = (item: Item) => ({
  dkmListItem: item ?? undefined,
  ...describe(item),
});

/** What the tile of a product shows of the second brand's list. */
export const formatRiloShoppingListItem = (item: Item) => ({
  riloListItem: item ?? undefined,
  ...describe(item),
});

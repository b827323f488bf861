import type { CreateOrUpdateListItemsItem } from '@/api/schema';
import { mapOrderUnitToUnit, mapUnitToOrderUnit } from '@/features/products';
import type { ShoppingListItem } from '../domain/listTypes';

type Conversion = {
  item: ShoppingListItem;
  /** Of the item that comes to the list. The same for every try: the server knows by it what has arrived. */
  id: string;
  at: string;
};

/** What is edited when this item's amount is. Its row on the customer's own list stands behind, and stays closed. */
export const getEditorId = ({ id }: ShoppingListItem) => `${id} converted`;

/** An item as the server adds it to another list. */
export const getConvertedListItem = ({
  item: { description, product },
  id,
  at,
}: Conversion): CreateOrUpdateListItemsItem => ({
  id,
  description,
  createdAt: at,
  completedAt: null,
  product: {
    technicalArticleNumber: product?.technicalArticleNumber ?? '',
    quantity: product?.quantity || 1,
    unitCode: mapOrderUnitToUnit(product?.orderUnit ?? mapUnitToOrderUnit(product?.unitCode)),
  },
});

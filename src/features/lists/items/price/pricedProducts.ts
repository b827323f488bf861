import type { ListPriceProduct } from '@/api/schema';
import type { ShoppingListItem } from '../../domain/listTypes';

/** What has a price: the customer's own words have none, nor what the store doesn't know. */
export const getPricedProducts = (items: readonly ShoppingListItem[]): ListPriceProduct[] =>
  items.flatMap(({ product }) => {
    const { quantity, unitCode, data } = product ?? {};
    const commercialArticleNumber = data?.commercialArticleNumber;
    return commercialArticleNumber && quantity && unitCode
      ? [{ quantity, unitCode, commercialArticleNumber }]
      : [];
  });

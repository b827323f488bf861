import type { BasketSection } from './groupBasketItems';

/** Where a product stands in the basket as the customer sees it, from 0; behind the last one when it isn't there. */
export const findProductIndexInVisualizedBasket = (
  sections: readonly Pick<BasketSection, 'data'>[],
  productId: string,
): number => {
  const products = sections.flatMap(({ data }) => data);
  const index = products.findIndex(({ id }) => id === productId);
  return index < 0 ? products.length : index;
};

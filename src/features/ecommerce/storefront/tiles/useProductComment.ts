import { type PektoBasketItem, useStoredProductComments } from '@/features/ecommerce/basket';

type Commented = { productId: string; productInBasket?: Pick<PektoBasketItem, 'comment'> | null };

/** What the customer asks of the person who picks the product. Before it is in the basket, the device remembers it. */
export function useProductComment({ productId, productInBasket }: Commented) {
  const stored = useStoredProductComments();
  const comment = productInBasket?.comment || stored[productId]?.comment;
  return { comment, hasComment: Boolean(comment) };
}

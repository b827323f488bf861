import { useCallback } from 'react';
import { getShownBasket } from './basketAtServer';
import { commentOnLine } from './commentOnLine';

type Comment = {
  catalogId: string;
  comment: string;
  orderItemId: string;
  /** The line's child product id. */
  productId: string;
  /** For later reservations too. */
  remember: boolean;
};

/** Keeps a remark on a product that is in the basket. */
export function usePektoAddCommentToProductFromBasket(errorMessage?: string) {
  return useCallback(
    ({ productId: childProductId, orderItemId, ...remark }: Comment) => {
      const line = getShownBasket()?.pektoBasket?.items?.find(
        (item) => item.orderItemId === orderItemId,
      );
      if (line)
        void commentOnLine(
          { ...remark, orderItemId, childProductId, productId: line.productId },
          errorMessage,
        );
    },
    [errorMessage],
  );
}

/*
 * Shows a basket line as a tile without controls, deriving the product from the line itself.
 */
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import { PektoReadOnlyProductTile } from '@/features/ecommerce/storefront';
import { PektoYeltoBasicProduct } from '@/features/products';

/**
 * Without an expiredPromoLine the tile gets undefined, as on screens where promotions play no
 * part.
 */
type ReadOnlyLineProps = { line: PektoBasketItem; expiredPromoLine?: string };

export const ReadOnlyLine = ({ line, expiredPromoLine }: ReadOnlyLineProps) => (
  <PektoReadOnlyProductTile
    product={PektoYeltoBasicProduct.fromBasket(line)}
    productInBasket={line}
    expiredPromoLine={expiredPromoLine}
  />
);

import { useEffect } from 'react';
import { OrderUnit } from '@/api/schema/enums';
import {
  mapPektoProductCommonAttributes,
  mapPektoProductDetailDiscounts,
  type PektoBasketItem,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import type { YeltoProduct } from '@/features/products';
import { Analytics } from '@/identity/analytics/analytics';

/** A product was looked at, and again for each other amount of it in the basket. */
export function useTrackProductView(product: YeltoProduct, line: PektoBasketItem | null) {
  const shopName = usePektoBasketContextShopName();
  const orderUnit = line?.orderUnit ?? OrderUnit.Piece;
  const quantity = line?.quantity;
  useEffect(() => {
    Analytics.trackEvent({
      event_name: 'product view',
      products: [
        {
          ...mapPektoProductCommonAttributes({ product, shopName }),
          discounts: mapPektoProductDetailDiscounts({ product, orderUnit, quantity }),
        },
      ],
    });
  }, [orderUnit, product, quantity, shopName]);
}

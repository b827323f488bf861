import type { PektoProductDetailByIdQuery } from '@/api/schema';
import { OrderUnit } from '@/api/schema/enums';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import {
  formatHandoverPointDateAsSearchParam,
  getShownContext,
  mapPektoProductCommonAttributes,
  mapPektoProductDetailDiscounts,
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  type PektoBasketItem,
} from '@/features/ecommerce/basket';
import { PektoYeltoProduct, type YeltoBasicProduct } from '@/features/products';
import { Analytics } from '@/identity/analytics/analytics';

type ProductClick = {
  /** Where the product was pressed. */
  list?: string;
  product: YeltoBasicProduct;
  productInBasket?: PektoBasketItem | null;
  /** Counted from 0; reported from 1. */
  positionInList?: number;
};

/** A press on a product of the web shop. What its page has told us already is reported too. */
export function trackPektoProductClick({
  list,
  product,
  productInBasket,
  positionInList,
}: ProductClick) {
  const { catalogId, handoverPoint, shopName } = getShownContext() ?? {};
  if (!catalogId) return;
  const detail = client.getQueryData<PektoProductDetailByIdQuery>(
    PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductDetail({
      catalogId,
      handoverDate: formatHandoverPointDateAsSearchParam(handoverPoint),
      serviceType: handoverPoint?.serviceType ?? '',
      productId: product.id,
    }),
  );
  const known = PektoYeltoProduct.fromProductDetail(detail?.pektoProductDetailById) ?? product;
  Analytics.trackEvent({
    event_name: 'product click',
    products: [
      {
        ...mapPektoProductCommonAttributes({
          product: known,
          list,
          position: positionInList,
          shopName,
        }),
        discounts: mapPektoProductDetailDiscounts({
          product: known,
          orderUnit: productInBasket?.orderUnit ?? OrderUnit.Piece,
          quantity: productInBasket?.quantity,
        }),
      },
    ],
  });
}

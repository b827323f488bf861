import { OrderUnit } from '@/api/schema/enums';
import { Analytics } from '@/identity/analytics/analytics';
import { DkmTransversalYeltoBasicProduct } from './dkmProduct';
import { mapUnitToOrderUnit } from './orderUnits';
import type { StoreProductRecord } from './storeProduct';
import { mapProductPromotionsToTrackedPromotions } from './trackedPromotions';

/** The product of a list item, with what the customer wants of it. */
type ListProduct = {
  technicalArticleNumber: string;
  data: StoreProductRecord | null | undefined;
  orderUnit?: OrderUnit | null;
  quantity?: number | null;
};

type ProductClick = {
  /** Where the product was pressed, such as "favorites". */
  list?: string;
  /** Counted from 1. */
  position?: number;
  product: ListProduct | StoreProductRecord;
  /** Of a product that comes from no list. */
  quantity?: number | null;
};

/** A press on a product of the main brand. */
export function trackDKMProductClickEvent({ list, position, product, quantity }: ProductClick) {
  const isOnList = 'data' in product;
  const record = isOnList ? product.data : product;
  const orderUnit = isOnList
    ? product.orderUnit
    : (mapUnitToOrderUnit(product.orderUnit) ?? OrderUnit.Piece);
  Analytics.trackEvent({
    event_name: 'product click',
    products: [
      {
        id: product.technicalArticleNumber,
        type: 'real',
        name: record?.name ?? '',
        brand: record?.brand,
        owner: 'harvel',
        position,
        list,
        ecoscore_value: record?.ecoScoreLabel,
        nutriscore_value: record?.nutriScoreLabel,
        discounts:
          record && orderUnit
            ? mapProductPromotionsToTrackedPromotions(
                DkmTransversalYeltoBasicProduct.fromProductItem(record),
                orderUnit,
                isOnList ? product.quantity : quantity,
              )
            : undefined,
      },
    ],
  });
}

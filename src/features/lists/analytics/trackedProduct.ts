import { Unit } from '@/api/schema';
import { isObjectAndIsNotEmpty } from '@/app/helpers/values';
import { ORDER_UNIT_MAP } from '@/app/numbers/orderUnitNames';
import {
  DkmTransversalYeltoBasicProduct,
  mapProductPromotionsToTrackedPromotions,
  mapToProductOrderUnit,
  mapUnitToOrderUnit,
  type StoreProductRecord,
} from '@/features/products';
import type { ShoppingListItemProduct } from '../domain/listTypes';

/** The product of a list item; or a product on its own, from a search for instance. */
export type TrackableProduct =
  | (Omit<Partial<ShoppingListItemProduct>, 'data'> & { data?: Partial<StoreProductRecord> | null })
  | Partial<StoreProductRecord>;

type Trackable = {
  product?: TrackableProduct | null;
  /** What the item says. */
  description?: string | null;
  /** Where the product was seen. */
  list?: string;
  /** In which the customer counts; without it the product's own. */
  unit?: Unit | null;
};

type ListProduct = Partial<ShoppingListItemProduct>;

const isListProduct = (product?: TrackableProduct | null): product is ListProduct =>
  !!product && 'data' in product && isObjectAndIsNotEmpty(product.data);

/** A generic item is one that the customer has typed. */
export const getTrackedId = (technicalArticleNumber?: string | null, description?: string | null) =>
  technicalArticleNumber || `generic: ${description}`;

export const getTrackedType = (technicalArticleNumber?: string | null) =>
  technicalArticleNumber ? 'real' : 'generic';

export function mapProductToTrackedDkmProduct({ product, description, list, unit }: Trackable) {
  const listProduct = isListProduct(product) ? product : undefined;
  const data = (listProduct?.data ?? product) as Partial<StoreProductRecord> | null | undefined;
  const technicalArticleNumber = product?.technicalArticleNumber;
  return {
    name: data?.longName || description,
    brand: data?.brand,
    id: getTrackedId(technicalArticleNumber, description),
    list,
    owner: data ? 'harvel' : '',
    type: getTrackedType(technicalArticleNumber),
    quantity: listProduct ? listProduct.quantity : 1,
    price: getPrice(data, unit),
    measurement: getMeasurement(data),
    ecoscore_value: data?.ecoScoreLabel,
    nutriscore_value: data?.nutriScoreLabel,
    discounts: listProduct && getDiscounts(listProduct),
  };
}

/** Whoever counts a weight article in pieces pays for the weight of one. */
function getPrice(data?: Partial<StoreProductRecord> | null, unit?: Unit | null) {
  const price = data?.price?.unitPrice;
  if (!price || (unit ?? data.orderUnit) !== Unit.Piece) return price;
  const weightOfOne = Number(data.weightConversionFactor ?? 1);
  return price * (Number.isNaN(weightOfOne) ? 1 : weightOfOne);
}

function getMeasurement(data?: Partial<StoreProductRecord> | null) {
  const orderUnit = mapUnitToOrderUnit(data?.orderUnit);
  return orderUnit && ORDER_UNIT_MAP[orderUnit];
}

function getDiscounts(listProduct: ListProduct) {
  const { unitCode, quantity } = listProduct;
  const product = DkmTransversalYeltoBasicProduct.fromShoppingListProduct(listProduct);
  const [orderUnit] = (unitCode && mapToProductOrderUnit(unitCode)) || [];
  if (!product || !orderUnit || !quantity) return undefined;
  return mapProductPromotionsToTrackedPromotions(product, orderUnit, quantity);
}

import { MeasurementUnit, OrderUnit, PektoShopName, PromotionType } from '@/api/schema/enums';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { ORDER_UNIT_MAP } from '@/app/numbers/orderUnitNames';
import { truncateToDecimals } from '@/app/numbers/precision';
import {
  calculateMatchedPromotions,
  type PromotionLine,
  promotionsIncludingPrice2,
  type YeltoBasicProduct,
} from '@/features/products';
import { translate } from '@/i18n/engine';

type Common = {
  product: YeltoBasicProduct;
  list?: string;
  /** Counted from 0; reported from 1. */
  position?: number;
  shopName: PektoShopName | null | undefined;
};

export const mapPektoProductCommonAttributes = ({ product, list, position, shopName }: Common) => ({
  id: product.commercialArticleNumber ?? undefined,
  type: 'real',
  name: product.name ?? undefined,
  brand: product.brand ?? undefined,
  owner: shopName === PektoShopName.Tervbe ? 'terravi' : 'harvel',
  position: typeof position === 'number' ? position + 1 : undefined,
  list,
  ecoscore_value: product.ecoScoreLabel ?? undefined,
  nutriscore_value: product.nutriScoreLabel ?? undefined,
});

type Ordered = {
  product: YeltoBasicProduct;
  orderUnit: OrderUnit;
  quantity: number;
  /** The price of a basket line is that of its whole former quantity. */
  previousQuantity?: number;
};

export function mapPektoProductCartAttributes(ordered: Ordered) {
  const { product, orderUnit, quantity } = ordered;
  const isPack = orderUnit === OrderUnit.Pack;
  return {
    price: getPriceByOrderUnit(ordered),
    quantity: countPieces(ordered),
    measurement: ORDER_UNIT_MAP[orderUnit],
    packs: isPack ? quantity : undefined,
    pack_quantity: isPack ? (product.packSize ?? undefined) : undefined,
  };
}

const countPieces = ({ product: { packSize }, orderUnit, quantity }: Ordered) =>
  orderUnit === OrderUnit.Pack ? (packSize || 1) * quantity : quantity;

function getPriceByOrderUnit(ordered: Ordered): number | undefined {
  const { basePrice, measurementUnit, measurementUnitPrice } = ordered.product.price ?? {};
  if (ordered.orderUnit === OrderUnit.Weight) return measurementUnitPrice ?? 0;
  if (measurementUnit === MeasurementUnit.Stucks) return measurementUnitPrice ?? undefined;
  return truncateToDecimals((basePrice ?? 0) / (ordered.previousQuantity || countPieces(ordered)));
}

type Discount = { id: string; name: string; type: string; status?: 'applied' | 'not applied' };

/** Nothing for a product without offers. */
export function mapPektoProductDetailDiscounts({
  product,
  orderUnit,
  quantity,
}: Pick<Ordered, 'product' | 'orderUnit'> & {
  /** None: the product isn't in the basket. */
  quantity?: number;
}): Discount[] | undefined {
  const { serviceCostPromotion, homeDeliveryCostPromotion } = product;
  const discounts: Discount[] = calculateMatchedPromotions(promotionsIncludingPrice2(product), {
    product,
    orderUnit,
    quantity,
  }).map((line) => ({
    id: line.promotionId,
    name: generatePromoName(line),
    type: line.promotionType ?? 'quantity',
    status: line.matched ? 'applied' : 'not applied',
  }));
  if (serviceCostPromotion?.promotionId)
    discounts.push({
      id: serviceCostPromotion.promotionId,
      name: translate('pekto:ProductDetail.PromotionsAndActions.ServiceCostAction'),
      type: PromotionType.FreeServiceCost,
    });
  if (homeDeliveryCostPromotion?.promotionId)
    discounts.push({
      id: homeDeliveryCostPromotion.promotionId,
      name: translate('pekto:ProductDetail.PromotionsAndActions.HomeDeliveryCostAction'),
      type: PromotionType.FreeHomeDeliveryCost,
    });
  return discounts.length > 0 ? discounts : undefined;
}

/** "€ 1,50 from 2 Pieces", "-20% from 2 Pieces" */
function generatePromoName({
  isPrice2,
  minQuantity,
  promotionType,
  promotionUnit,
  promotionValue,
}: PromotionLine): string {
  const unit = translate(`Product.Promotions.Unit.${promotionUnit}.LongName`, {
    count: minQuantity,
  });
  if (isPrice2) {
    const condition = translate('Product.Promotions.Price2.Condition', {
      minQuantity: formatQuantityAmount(minQuantity),
      unit,
    });
    return `${promotionValue} ${condition}`;
  }
  const condition = translate(
    promotionType === PromotionType.FlatDiscount
      ? 'Product.Promotions.Condition.FlatDiscount'
      : 'Product.Promotions.Condition.PercentualDiscount',
    { minQuantity, promotionUnit: unit },
  );
  return `-${promotionValue} ${condition}`;
}

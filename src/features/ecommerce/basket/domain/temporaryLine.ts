import { OrderUnit, PektoArticlePriceUnit, PektoShopName, Unit } from '@/api/schema/enums';
import type { YeltoBasicProduct } from '@/features/products';
import { NOT_ASKED_YET, type PektoBasketItem } from './basketLine';

type Wanted = {
  product: YeltoBasicProduct;
  orderUnit: OrderUnit;
  quantity: number;
  catalogId: string | null | undefined;
};

/** A line as it looks until the server knows it, or never will: some screens only show what an amount would be. */
export function generateTemporaryBasketItem({
  product,
  orderUnit,
  quantity,
  catalogId,
}: Wanted): PektoBasketItem {
  const { price } = product;
  const basePrice = price?.basePrice ?? 0;
  const conversionFactor = orderUnit === OrderUnit.Pack ? product.packSize || 1 : 1;
  const isPricedByPiece = price?.unit === Unit.Piece;
  return {
    productId: product.id,
    commercialArticleNumber: product.commercialArticleNumber ?? null,
    name: product.name ?? null,
    thumbnailUrl: product.imageUrl ?? '',
    categoryName: product.categoryName ?? null,
    catalogId: catalogId ?? null,
    orderUnit,
    quantity,
    conversionFactor,
    basePrice,
    articlePriceUnit: isPricedByPiece
      ? PektoArticlePriceUnit.Piece
      : PektoArticlePriceUnit.Kilogram,
    totalPrice: basePrice * quantity * conversionFactor * kilosPerPiece(product, orderUnit),
    orderItemId: '',
    childProductId: NOT_ASKED_YET,
    technicalArticleNumber: '',
    shopName: PektoShopName.Reduz,
    isAvailable: true,
    isCommentSaved: false,
    hasExceededOrderLimit: false,
    appliedPromotionsTotalDiscount: 0,
    appliedPromotions: [],
    missedPromotions: [],
    missedPrice2: null,
    comment: null,
    promoLine: null,
    serviceCostPromoId: null,
    homeDeliveryCostPromoId: null,
  };
}

/** Three apples don't cost three kilos of apples. */
const kilosPerPiece = ({ price, weightConversionFactor }: YeltoBasicProduct, unit: OrderUnit) =>
  price?.unit === Unit.Kilogram && unit === OrderUnit.Piece && weightConversionFactor
    ? weightConversionFactor / 1000
    : 1;

/** The order after something was added: what has no category yet, then by category and name. */
export const sortLines = (lines: readonly PektoBasketItem[]): PektoBasketItem[] =>
  lines.toSorted(
    (one, other) =>
      Number(!!one.categoryName) - Number(!!other.categoryName) ||
      (one.categoryName ?? '').localeCompare(other.categoryName ?? '') ||
      (one.name ?? '').localeCompare(other.name ?? ''),
  );

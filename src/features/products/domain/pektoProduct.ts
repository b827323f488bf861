/*
 * Turns web shop records into the product shape that the app's screens read. Lists, recipes,
 * reorders and details pass through createBasicProduct, which copies the shared fields and turns
 * promotions into lines; createProductWithOffers puts the second price, the cost promotions and
 * the piece weight on top. Each mapper spreads that result first and sets its own image, category
 * or order units after it, because later keys win. A basket line has a shape of its own and is
 * mapped field by field, without promotions.
 */
import type {
  PektoBasicProductFragment,
  PektoBasketItemFragment,
  PektoProductDetailsFragment,
} from '@/api/schema';
import { MeasurementUnit, type OrderUnit, PektoArticlePriceUnit } from '@/api/schema/enums';
import { mapPektoPromotionsToProductPromotions } from './pektoPromotions';
import type { YeltoBasicProduct, YeltoProduct } from './product';

type PektoRecord = PektoBasicProductFragment | PektoProductDetailsFragment;

/** Products of the web shop in lists, favourites, recipes, the basket and past orders. */
export const PektoYeltoBasicProduct = {
  // Favourites and recipes reach this mapper through the constant's name and not through `this`,
  // so each function still works when it is taken out of the object.
  fromListView: (record: PektoBasicProductFragment): YeltoBasicProduct => ({
    ...createProductWithOffers(record),
    imageUrl: record.thumbnailUrl,
  }),

  fromPektoFavoriteProduct: (
    record: PektoBasicProductFragment & { catalogId?: string | null },
  ): YeltoBasicProduct => ({
    ...PektoYeltoBasicProduct.fromListView(record),
    catalogId: record.catalogId,
  }),

  /** The recipe says in which unit it needs the ingredient. */
  fromRecipeProduct: (ingredient: {
    product: PektoBasicProductFragment;
    /**
     * Replaces the units that the product itself allows: a product with Piece and Weight, in a
     * recipe that needs Weight, keeps just Weight.
     */
    unit: OrderUnit;
  }): YeltoBasicProduct => ({
    ...PektoYeltoBasicProduct.fromListView(ingredient.product),
    orderUnits: [ingredient.unit],
  }),

  /** Shows what the whole line costs, and beside it the price of one piece or kilogram. */
  fromBasket: (line: PektoBasketItemFragment): YeltoBasicProduct => ({
    id: line.productId,
    technicalArticleNumber: line.technicalArticleNumber ?? '',
    commercialArticleNumber: line.commercialArticleNumber,
    catalogId: line.catalogId,
    name: line.name,
    price: {
      basePrice: line.totalPrice,
      measurementUnitPrice: line.basePrice,
      measurementUnit: mapArticlePriceUnitToMeasurementUnit(line.articlePriceUnit),
    },
    imageUrl: line.thumbnailUrl,
    orderUnits: [],
    packSize: line.conversionFactor,
    isAvailable: line.isAvailable,
    comment: line.comment,
    categoryName: line.categoryName,
    hasExceededOrderLimit: line.hasExceededOrderLimit,
  }),

  // Starts from createBasicProduct, so a reordered product carries no second price, cost
  // promotions or piece weight. The top category overrides the record's own categoryName, even
  // when it is missing.
  fromReorderProduct: ({
    product,
  }: {
    product: PektoBasicProductFragment & { topCategoryName?: string | null };
  }): YeltoBasicProduct => ({
    ...createBasicProduct(product),
    imageUrl: product.thumbnailUrl,
    categoryName: product.topCategoryName,
  }),
};

export const PektoYeltoProduct = {
  fromProductDetail: (
    record?: (PektoProductDetailsFragment & { catalogId?: string | null }) | null,
  ): YeltoProduct | undefined =>
    record
      ? {
          ...createProductWithOffers(record),
          information: record.information,
          ficUrl: record.ficUrl,
          imageUrl: record.fullImageUrl,
          catalogId: record.catalogId,
          isAlcoholDrink: record.isAlcoholDrink,
        }
      : undefined,
};

/**
 * A record without a price still gets a price object with undefined amounts, so readers can reach
 * into it. The two units come from the record itself and not from its price.
 */
export const createBasicProduct = (record: PektoRecord): YeltoBasicProduct => ({
  id: record.id,
  technicalArticleNumber: record.technicalArticleNumber,
  commercialArticleNumber: record.commercialArticleNumber,
  name: record.name,
  description: record.description,
  volume: record.volume,
  brand: record.brand,
  packSize: record.packSize,
  orderUnits: record.orderUnits,
  isAvailable: record.isAvailable,
  categoryName: record.categoryName,
  price: {
    basePrice: record.price?.basePrice,
    isRedPrice: record.price?.isRedPrice,
    measurementUnitPrice: record.price?.measurementPrice,
    referencePrice: record.price?.referencePrice,
    unit: record.unit,
    measurementUnit: record.measurementUnit,
  },
  promotions: mapPektoPromotionsToProductPromotions(record.promotions),
  ecoScoreUrl: record.ecoScore?.url,
  ecoScoreLabel: record.ecoScore?.label,
  nutriScoreUrl: record.nutriScore?.url,
  nutriScoreLabel: record.nutriScore?.label,
});

const createProductWithOffers = (record: PektoRecord): YeltoBasicProduct => ({
  ...createBasicProduct(record),
  price2: record.price2 ?? undefined,
  serviceCostPromotion: record.serviceCostPromotion,
  homeDeliveryCostPromotion: record.homeDeliveryCostPromotion,
  weightConversionFactor: record.weightConversionFactor,
});

/**
 * Only Piece gives Stucks; null and undefined count as Kilogram, like every other unit.
 */
export const mapArticlePriceUnitToMeasurementUnit = (
  unit?: PektoArticlePriceUnit | null,
): MeasurementUnit =>
  unit === PektoArticlePriceUnit.Piece ? MeasurementUnit.Stucks : MeasurementUnit.Kilogram;

import type {
  EnsignChannelV2,
  MeasurementUnit,
  OrderUnit,
  PektoCostActionPromoFragment,
  ProductItemFragment,
  Unit,
} from '@/api/schema';
import type { PromotionLine } from './promotionLine';

/** Every source knows only some of it, and the server leaves gaps. */
type Known<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type ProductPrice = Known<{
  /** Of one `unit`. */
  basePrice: number;
  unit: Unit;
  isRedPrice: boolean;
  measurementUnitPrice: number;
  measurementUnit: MeasurementUnit;
  /** The lowest of the last 30 days. */
  referencePrice: number;
}>;

/** A lower price from a minimum quantity on. */
export type ProductPrice2 = Known<{
  price: number;
  /** `Piece` counts pieces, anything else is a weight. */
  unit: Unit;
  /** In `unit`. */
  minQuantity: number;
  measurementPrice: number;
  measurementUnit: MeasurementUnit;
}>;

type SameAsServer = Pick<
  ProductItemFragment,
  | 'ageRestrictionAttributes'
  | 'ecoScoreL1Attributes'
  | 'ecoScoreL2Attributes'
  | 'ecoScoreLabel'
  | 'ecoScoreUrl'
  | 'ecoScoreValue'
  | 'nutriScoreLabel'
  | 'nutriScoreUrl'
>;

/** A product as the app shows it, whichever brand it comes from. */
export type YeltoBasicProduct = Known<
  SameAsServer & {
    technicalArticleNumber: string;
    commercialArticleNumber: string;
    /** To show. */
    name: string;
    /** A shorter name. */
    description: string;
    /** What is in the pack, such as "1 L". */
    volume: string;
    /** Tells about the product at length. */
    information: string;
    brand: string;
    imageUrl: string;
    price: ProductPrice;
    price2: ProductPrice2;
    promotions: PromotionLine[];
    /** How the customer may order it; the first is the default. */
    orderUnits: OrderUnit[];
    /** What a piece weighs, in grams. */
    weightConversionFactor: number;
    isAvailable: boolean;
    /** Fits the customer's food preferences. */
    isPreferred: boolean;
    isFood: boolean;
    isAlcoholDrink: boolean;
    channelAvailability: EnsignChannelV2[];

    // The web shop only.
    /** Pieces in a pack. */
    packSize: number;
    categoryName: string;
    catalogId: string;
    serviceCostPromotion: PektoCostActionPromoFragment;
    homeDeliveryCostPromotion: PektoCostActionPromoFragment;
    /** The customer's, on a basket line. */
    comment: string;
    hasExceededOrderLimit: boolean;
  }
> & {
  /** The technical article number; in the web shop its own product id. */
  id: string;
};

/** What a detail screen shows besides. */
export type YeltoProduct = YeltoBasicProduct &
  Known<{
    /** The product information sheet. */
    ficUrl: string;
    /** The public data behind the eco-score. */
    agribalyseUrl: string;
  }>;

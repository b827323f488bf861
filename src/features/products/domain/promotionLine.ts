import type {
  MeasurementUnit,
  OrderUnit,
  PektoShopName,
  PromotionLimitUnit,
  PromotionType,
} from '@/api/schema';

/** One tier of a promotion, or an offer of a second price. */
export type PromotionLine = {
  /** Without a sign: "€ 1,50", "12,5%". Of a second price: the price itself. */
  promotionValue: string;
  /** In `promotionUnit`, as are all limits that don't say otherwise. */
  minQuantity: number;
  /** Null: no limit. */
  maxQuantity?: number | null;
  promotionUnit: PromotionLimitUnit;
  isPrice2: boolean;
  /** All tiers of a promotion share it. A second price gets a new one each time. */
  promotionId: string;
  promotionType?: PromotionType | null;
  /** The products of the promotion count together. */
  hasMultipleProducts?: boolean | null;
  totalLinkedProducts?: number | null;
  startDate?: string | null;
  endDate?: string | null;
  measurementPrice?: number | null;
  measurementUnit?: MeasurementUnit | null;

  // The web shop only.
  isOnlineOnly?: boolean | null;
  shopName?: PektoShopName | null;
  version?: string | null;
};

/** A line beside the quantity that the customer has. */
export type MatchedPromotionLine = PromotionLine & {
  /** How much of the product reaches it, in `orderUnit` and beside all else that counts. Infinite: nobody knows. */
  calculatedMinQuantity: number;
  orderUnit: OrderUnit;
  packSize?: number | null;
  /** The quantity reaches it. */
  matched: boolean;
  /** The best of those reached. */
  highest: boolean;
};

/** What a tile has room for. */
export type TilePromotionLine = Pick<
  PromotionLine,
  'promotionValue' | 'promotionUnit' | 'maxQuantity' | 'promotionId' | 'hasMultipleProducts'
> & { condition: string };

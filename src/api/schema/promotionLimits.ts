/*
 * Lists baskets that lie on or just beside the threshold of a promotion, each with the shortfall
 * to expect. The products and promotions are constants that the cases combine. The shortfalls are
 * written out, not calculated, so changing a price, weight or threshold means working them out
 * again.
 */
import type { OrderUnit, PromotionLimitUnit } from './enums';

/**
 * What promotions come to at their very limits. The app says what one still needs and the server gives the discount:
 * the tests of both read this table, or customers would see a tick and pay the full price.
 */
type Limit = {
  what: string;
  promotionId: string;
  /** Its first tier. */
  from: number;
  /**
   * Decides what from and missing count: euros for Amount, pieces for Unit, kilograms for Weight.
   */
  unit: PromotionLimitUnit;
  /**
   * Without an orderUnit the quantity is in pieces; with Weight it is in kilograms, with Pack in
   * packs.
   */
  lines: readonly (readonly [product: Product, quantity: number, orderUnit?: OrderUnit])[];
  /**
   * Never below zero: a pack of six against a threshold of two gives 0, not -4.
   */
  missing: number;
};

type Product = {
  technicalArticleNumber: string;
  /** Of a piece, or of a kilogram of what is weighed. */
  price: number;
  /** From three pieces on. */
  secondPrice?: number;
  /**
   * In kilograms, and used both ways: 0.42 kg of pepper is two pieces, and five steaks are 1 kg.
   */
  pieceWeight?: number;
  packSize?: number;
};

const bakingPowder: Product = { technicalArticleNumber: '300592', price: 0.79 };
const puffPastry: Product = { technicalArticleNumber: '300594', price: 1.99 };
const breadcrumbs: Product = { technicalArticleNumber: '300596', price: 1.29 };
const stock: Product = { technicalArticleNumber: '300598', price: 1.39 };
/**
 * The second price counts for all three pieces: 3 × 2.51 + 2 × 3.59 = 14.71, which leaves 0.29.
 * Lowering only the third would give 15.27 and hide the shortfall.
 */
const butter: Product = { technicalArticleNumber: '300225', price: 2.79, secondPrice: 2.51 };
const eggs: Product = { technicalArticleNumber: '300229', price: 3.59 };
const tomatoes: Product = { technicalArticleNumber: '300121', price: 1.99 };
const pepper: Product = { technicalArticleNumber: '300132', price: 3.99, pieceWeight: 0.21 };
const steak: Product = { technicalArticleNumber: '300240', price: 19.99, pieceWeight: 0.2 };
const milk: Product = { technicalArticleNumber: '300190', price: 1.39, packSize: 6 };

/**
 * Without as const the unit would widen to string and no longer fit Limit when spread.
 */
const baking = { promotionId: 'A8219', from: 15, unit: 'Amount' } as const;
const dairy = { promotionId: 'A8209', from: 15, unit: 'Amount' } as const;
const vegetables = { promotionId: 'A8201', from: 2, unit: 'Unit' } as const;
const steaks = { promotionId: 'P5140', from: 1, unit: 'Weight' } as const;

export const PROMOTION_LIMITS: readonly Limit[] = [
  {
    what: 'exactly € 15, which added up as fractions is a little less',
    ...baking,
    lines: [
      [bakingPowder, 2],
      [puffPastry, 4],
      [breadcrumbs, 1],
      [stock, 3],
    ],
    missing: 0,
  },
  {
    what: 'one piece less than € 15',
    ...baking,
    lines: [
      [bakingPowder, 1],
      [puffPastry, 4],
      [breadcrumbs, 1],
      [stock, 3],
    ],
    missing: 0.79,
  },
  {
    what: '€ 15,55 that the second price makes € 14,71',
    ...dairy,
    lines: [
      [butter, 3],
      [eggs, 2],
    ],
    missing: 0.29,
  },
  {
    what: 'a kilogram, which is almost five pieces',
    ...vegetables,
    lines: [[pepper, 1, 'Weight']],
    missing: 0,
  },
  {
    what: 'the weight of two pieces',
    ...vegetables,
    lines: [[pepper, 0.42, 'Weight']],
    missing: 0,
  },
  { what: 'the weight of one piece', ...vegetables, lines: [[pepper, 0.21, 'Weight']], missing: 1 },
  {
    what: 'the weight of one piece, and one of another product',
    ...vegetables,
    lines: [
      [pepper, 0.21, 'Weight'],
      [tomatoes, 1],
    ],
    missing: 0,
  },
  { what: 'pieces that weigh a kilogram', ...steaks, lines: [[steak, 5]], missing: 0 },
  { what: 'pieces that weigh less', ...steaks, lines: [[steak, 4]], missing: 0.2 },
  {
    what: 'a pack of six',
    promotionId: 'A8206',
    from: 2,
    unit: 'Unit',
    lines: [[milk, 1, 'Pack']],
    missing: 0,
  },
];

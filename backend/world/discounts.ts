import { type Product, roundFinely } from './products.ts';
import { promotionsOf, type Promotion, type Tier } from './promotions.ts';

/** What a customer takes of a product, and costs before any promotion. */
export type Taken = { product: Product; pieces: number; kilos: number; total: number };

export type Discount = {
  amount: number;
  promotion: Promotion | null;
  missed: Missed[];
};

/** A promotion for which too little is taken, and how much more its first tier needs, in its own unit. */
export type Missed = { promotion: Promotion; missing: number };

/**
 * What promotions take off each line, on lists as in baskets. A promotion for several products counts them together.
 * Of two promotions for a line the better one counts.
 */
export function discountLines(lines: readonly Taken[]): Discount[] {
  const discounts = lines.map((): Discount => ({ amount: 0, promotion: null, missed: [] }));
  for (const promotion of new Set(lines.flatMap(({ product }) => promotionsOf(product)))) {
    const members = lines.flatMap(({ product }, place) =>
      promotion.products.includes(product) ? [place] : [],
    );
    const sum = (field: 'pieces' | 'kilos' | 'total') =>
      roundFinely(members.reduce((all, place) => all + lines[place]![field], 0));
    const total = sum('total');
    const counted = { Amount: total, Unit: sum('pieces'), Weight: sum('kilos') };
    const reduction = discountOf(promotion, counted);
    const { from, unit } = promotion.tiers[0]!;
    const missing = roundFinely(from - counted[unit]);
    for (const place of members) {
      const discount = discounts[place]!;
      const share = total === 0 ? 0 : (reduction * lines[place]!.total) / total;
      if (missing > 0) discount.missed.push({ promotion, missing });
      else if (share > discount.amount) Object.assign(discount, { amount: share, promotion });
    }
  }
  return inWholeCents(discounts);
}

/** What the tiers take off, the best tier that is reached counting; each counts euros, pieces or kilograms. */
function discountOf({ tiers }: Promotion, counted: Record<Tier['unit'], number>): number {
  const total = counted.Amount;
  const reductions = tiers
    .filter(({ from, unit }) => counted[unit] >= from)
    .map(({ percentage = 0, amount = (total * percentage) / 100 }) => amount);
  return Math.min(total, Math.max(0, ...reductions));
}

/** Rounds what each promotion takes off once, not line by line: each line gets what the ones before it left. */
function inWholeCents(discounts: Discount[]): Discount[] {
  const given = new Map<Promotion | null, { exact: number; cents: number }>();
  return discounts.map((discount) => {
    const before = given.get(discount.promotion) ?? { exact: 0, cents: 0 };
    const exact = before.exact + discount.amount;
    // A hair is added, or half a cent could fall to either side.
    const cents = Math.round(exact * 100 + 1e-6);
    given.set(discount.promotion, { exact, cents });
    return { ...discount, amount: (cents - before.cents) / 100 };
  });
}

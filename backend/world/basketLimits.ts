import type { Basket } from './baskets.ts';
import { priceLines, type PricedLine } from './basketPrices.ts';
import { measure } from './products.ts';

/** In kilograms: what a point can keep ready, and what one person can bring to a door. */
const MOST_KILOS = { Collect: 400, HomeDelivery: 200, HomeDeliveryDriver: 200 } as const;

/** A litre weighs about a kilogram, and whatever is counted next to nothing. */
function weightOf({ product, pieces, kilos }: PricedLine): number {
  const { unit, quantity } = measure(product);
  return unit === 'Liter' ? pieces * quantity : unit === 'Kilogram' ? kilos : pieces * 0.2;
}

/** What has to go until the rest can be handed over: the heaviest first. */
export function findTooMuch({ lines, point }: Pick<Basket, 'lines' | 'point'>) {
  const most = MOST_KILOS[point?.service ?? 'Collect'];
  const heaviestFirst = priceLines(lines)
    .map((priced) => ({ product: priced.product.technicalNumber, weight: weightOf(priced) }))
    .toSorted((one, other) => other.weight - one.weight);
  let total = heaviestFirst.reduce((all, { weight }) => all + weight, 0);
  const tooMuch: string[] = [];
  for (const { product, weight } of heaviestFirst) {
    if (total <= most) break;
    tooMuch.push(product);
    total -= weight;
  }
  return { most, tooMuch };
}

/*
 * Puts products into a basket and guards the limits on what it may hold. The order in addLine
 * matters: availability, handover point, amount and number of lines are checked before anything is
 * written, so a refusal leaves the basket as this call found it. The check on amounts is shared
 * with the resolver that changes an existing line.
 */
import { randomUUID } from 'node:crypto';
import type { Basket, Line, OrderUnit } from '../world/baskets.ts';
import { text } from '../world/language.ts';
import { inPiecesAndKilos, round, type Product } from '../world/products.ts';
import {
  brandsAt,
  findByWebId,
  isAvailableOnline,
  shopOfCatalog,
  SHOPS,
  type ShopName,
} from '../world/webShop.ts';
import { say, type Context } from './context.ts';
import { refuse } from './refusal.ts';

/**
 * Counts different products, not pieces; growing a line that exists is still allowed at 200.
 */
const MOST_LINES = 200;
/** More of one article than this is no household's shopping. */
const MOST_PIECES = 60;

export type Wanted = {
  catalogId: string;
  productId: string;
  orderUnit: OrderUnit;
  quantity: number;
};

/** Each product has one line, which grows. Undefined: the web shop doesn't have it now. */
export function addLine(
  basket: Basket,
  { catalogId, productId, orderUnit, quantity }: Wanted,
  context: Context,
): Line | undefined {
  const product = findByWebId(productId);
  // A quantity of zero or less is also answered with undefined, just like a product that can't be
  // had.
  if (!product || !isAvailableOnline(product) || quantity <= 0) return undefined;
  const shop = shopOfCatalog(catalogId);
  checkHandover(basket, shop, context);
  const known = basket.lines.find((line) => line.product === product.technicalNumber);
  // The limit is held against the sum and not the addition: 50 pieces in the basket and 20 more
  // make 70, which is refused.
  const amount = known
    ? putTogether(product, known, { unit: orderUnit, quantity })
    : { unit: orderUnit, quantity };
  checkAmount(amount.quantity, amount.unit, product, context);
  // The line keeps its id, comment and shop; only unit and quantity are replaced.
  if (known) return Object.assign(known, amount);
  if (basket.lines.length >= MOST_LINES) {
    refuse({
      status: 400,
      type: 'CART_MAX_QUANTITY_EXCEEDED',
      detail: `A basket holds ${MOST_LINES} products at most.`,
    });
  }
  const line: Line = {
    id: randomUUID(),
    product: product.technicalNumber,
    ...amount,
    comment: null,
    isCommentSaved: false,
    shop,
  };
  // The first product settles the shop of a basket that has none; a later one from another shop
  // doesn't change it.
  basket.shop ??= shop;
  basket.lines.push(line);
  return line;
}

type Amount = Pick<Line, 'unit' | 'quantity'>;

/** Three pieces and half a kilo are so many kilos; a pack and two pieces are so many pieces. */
function putTogether(product: Product, one: Amount, other: Amount): Amount {
  // Equal units need no conversion, so two packs and one pack stay three packs. Fractions of kilos
  // don't add up exactly in floating point, hence the rounding.
  if (one.unit === other.unit)
    return { unit: one.unit, quantity: round(one.quantity + other.quantity) };
  // One weighed side is enough to turn the sum into kilos. Otherwise the units differ without
  // weight, and 1 pack of 6 with 2 pieces becomes 8 pieces.
  const isWeighed = [one.unit, other.unit].includes('Weight');
  const [first, second] = [one, other].map(({ quantity, unit }) => {
    const { pieces, kilos } = inPiecesAndKilos(product, quantity, unit);
    return isWeighed ? kilos : pieces;
  });
  return { unit: isWeighed ? 'Weight' : 'Piece', quantity: round(first! + second!) };
}

/** Not every point hands over both brands. */
function checkHandover({ point }: Basket, shop: ShopName, context: Context) {
  if (!point) {
    const message = text(
      'Kies eerst een afhaalpunt.',
      "Choisissez d'abord un point d'enlèvement.",
      'Choose a collecting point first.',
    );
    refuse({ status: 400, type: 'ERR_HOP_DETAILS_MISSING', message: say(message, context) });
  }
  // A second brand means that the point takes both. With one brand, the shop of the catalog has to
  // belong to it.
  const [only, another] = brandsAt(point);
  if (another || SHOPS[shop].brand === only) return;
  refuse({ status: 400, type: `${only}_ONLY_HOP`, detail: 'The point has one brand only.' });
}

export function checkAmount(quantity: number, unit: OrderUnit, product: Product, context: Context) {
  // Packs and weights are converted first, so the limit is the same in every unit: 10 packs of 6
  // are 60 pieces and pass, 11 packs are 66 and don't.
  if (inPiecesAndKilos(product, quantity, unit).pieces <= MOST_PIECES) return;
  const message = text(
    `Een bestelling bevat hoogstens ${MOST_PIECES} stuks van een product.`,
    `Une commande contient au maximum ${MOST_PIECES} pièces d'un produit.`,
    `An order holds ${MOST_PIECES} pieces of a product at most.`,
  );
  refuse({
    status: 400,
    type: 'ORDER_LIMITS_EXCEEDED',
    message: say(message, context),
    technicalArticleIds: [product.technicalNumber],
  });
}

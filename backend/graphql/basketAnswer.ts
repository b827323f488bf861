/*
 * Turns a stored basket into the answer that the app shows, with its totals, lines, promotions and
 * warnings. The lines are split into those that count towards the totals and those that are merely
 * listed, and both kinds go through answerLine, after which answerBasket overrides the fields that
 * depend on the basket as a whole. The order limit is worked out apart, so that resolvers can also
 * ask for it alone. Nothing here changes the basket.
 */
import { secondPrice } from '../world/products.ts';
import { findTooMuch } from '../world/basketLimits.ts';
import { canBeHandedOver, priceLines, sumUp, type PricedLine } from '../world/basketPrices.ts';
import type { Basket, Line } from '../world/baskets.ts';
import { euro, text } from '../world/language.ts';
import type { Missed } from '../world/discounts.ts';
import { onlinePromotionOf } from '../world/promotions.ts';
import { isAvailableOnline, SHOPS, webId, type ShopName } from '../world/webShop.ts';
import { picture, say, type Context } from './context.ts';
import { PROMOTION_UNITS } from './pektoProductAnswer.ts';

export function answerBasket(basket: Basket, context: Context) {
  // The slot is passed on to the pricing of the unpaid lines, which sumUp would otherwise take
  // from the basket itself.
  const { lines, shop, slot } = basket;
  // Who changes an order keeps what was promised then.
  const isPaid = (line: Line) => basket.isAmending || canBeHandedOver(line, basket);
  // Only lines that can be handed over add to the totals, or all of them while an order is being
  // amended. With three lines of which one can't be handed over, the totals cover two and the
  // items still show three.
  const { priced, code, ...totals } = sumUp({ ...basket, lines: lines.filter(isPaid) });
  // The others are priced as well, because the app lists them with a price even though they cost
  // nothing now.
  const unpaid = priceLines(
    lines.filter((line) => !isPaid(line)),
    slot,
  );
  const { warnings, technicalArticleNumbers } = answerOrderLimit(basket, context);
  // Missed promotions and missed second prices are looked for among the paid lines only, so a line
  // that can't be handed over never raises those flags.
  return {
    orderId: basket.orderId,
    ...totals,
    items: [...priced, ...unpaid]
      .map((each) => {
        // A line without a shop of its own takes that of the basket, or REDUZ when the basket has
        // none yet. The two fields set after the spread replace the provisional values from
        // answerLine, so they have to stay below it.
        const line = answerLine(each, shop ?? 'REDUZ', context);
        return {
          ...line,
          isAvailable: canBeHandedOver(each.line, basket),
          hasExceededOrderLimit: technicalArticleNumbers.includes(line.technicalArticleNumber),
        };
      })
      // As the app sorts them when something is added: a list that jumps loses its reader.
      .toSorted(
        (one, other) =>
          one.categoryName.localeCompare(other.categoryName) || one.name.localeCompare(other.name),
      ),
    promotionCode: code,
    hasItemWithMissedPromotion: priced.some(({ missed }) => missed.length > 0),
    hasItemWithMissedPrice2: priced.some((line) => missedSecondPrice(line) !== null),
    isCalculationEngineDown: false,
    deliveryCarrierType: basket.carrier,
    warnings,
  };
}

export function answerOrderLimit(basket: Basket, context: Context) {
  // The list holds the technical numbers of the articles that are over the limit, and answerBasket
  // matches its lines against them.
  const { tooMuch, most } = findTooMuch(basket);
  // A basket without a handover point is treated as one that will be collected.
  const isCollected = (basket.point?.service ?? 'Collect') === 'Collect';
  const message = text(
    `Een bestelling mag hoogstens ${most} kg wegen. Haal iets uit je winkelmandje.`,
    `Une commande ne peut pas dépasser ${most} kg. Retirez quelque chose de votre panier.`,
    `An order can weigh ${most} kg at most. Take something out of your shopping cart.`,
  );
  // There is one warning at most, however many articles are over the limit; its code depends on
  // the way of handover.
  return {
    hasExceeded: tooMuch.length > 0,
    technicalArticleNumbers: tooMuch,
    warnings:
      tooMuch.length === 0
        ? []
        : [
            {
              code: isCollected
                ? 'ORDER_LIMITS_EXCEEDED_COLLECT'
                : 'ORDER_LIMITS_EXCEEDED_HOME_DELIVERY',
              message: say(message, context),
            },
          ],
  };
}

export function answerLine(priced: PricedLine, basketShop: ShopName, context: Context) {
  const { line, product, unitPrice, total, discount, applied, missed } = priced;
  // A basket can mix shops, so the line's own shop goes before the basket's and also decides the
  // catalog id.
  const shopName = line.shop ?? basketShop;
  // The conversion factor is the number of pieces in one ordered unit: a pack of 6 gives 6, while
  // pieces and weight give 1. For an applied promotion the highest percentage of its tiers is
  // shown, so tiers of 10 and 25 give 25; tiers with only an amount count as 0, and if nothing
  // higher is found the answer is null.
  return {
    orderItemId: line.id,
    productId: webId(product),
    childProductId: `${webId(product)}1`,
    catalogId: SHOPS[shopName].catalogId,
    technicalArticleNumber: product.technicalNumber,
    commercialArticleNumber: product.commercialNumber,
    name: `${product.brand} ${say(product.name, context)}`,
    thumbnailUrl: picture(`products/${product.technicalNumber}`, context),
    shopName,
    categoryName: say(product.department.name, context),
    isAvailable: isAvailableOnline(product),
    hasExceededOrderLimit: false,
    quantity: line.quantity,
    orderUnit: line.unit,
    conversionFactor: line.unit === 'Pack' ? product.packSize : 1,
    basePrice: unitPrice,
    articlePriceUnit: product.pieceWeight ? 'Kilogram' : 'Piece',
    totalPrice: total,
    comment: line.comment,
    isCommentSaved: line.isCommentSaved,
    appliedPromotionsTotalDiscount: discount,
    appliedPromotions: applied.map(({ promotion, discount: amountDiscount }) => ({
      promotionId: promotion.id,
      promotionType: promotion.type,
      amountDiscount,
      percentageDiscount:
        Math.max(...promotion.tiers.map(({ percentage }) => percentage ?? 0)) || null,
    })),
    promoLine:
      applied.length > 0
        ? say(
            text(
              `Je bespaart ${euro(discount)}`,
              `Vous économisez ${euro(discount)}`,
              `You save ${euro(discount)}`,
            ),
            context,
          )
        : null,
    serviceCostPromoId: onlinePromotionOf(product, 'FREE_SERVICE_COST')?.id ?? null,
    homeDeliveryCostPromoId: onlinePromotionOf(product, 'FREE_HOME_DELIVERY_COST')?.id ?? null,
    missedPrice2: answerMissedPrice(priced, context),
    missedPromotions: missed.length === 0 ? null : missed.map(answerMissed),
  };
}

/** What it would cost each, had the customer taken some more. */
function answerMissedPrice(priced: PricedLine, context: Context) {
  // Null when the product has no second price or when the line already reaches its quantity.
  const second = missedSecondPrice(priced);
  if (!second) return null;
  const strapLine = text(
    `Vanaf ${second.from} stuks: ${euro(second.price)} per stuk`,
    `À partir de ${second.from} pièces : ${euro(second.price)} la pièce`,
    `From ${second.from} pieces: ${euro(second.price)} each`,
  );
  // The offer is put in pieces, whereas orderItemUnit tells in which unit the customer has ordered
  // the line.
  return {
    discountPrice: second.price,
    unit: 'Piece',
    minQuantity: second.from,
    orderItemUnit: priced.line.unit,
    strapLine: say(strapLine, context),
  };
}

function answerMissed({ promotion: { id, type, tiers }, missing }: Missed) {
  // Only the first tier is shown, and the promotion must have at least one. An amount goes before
  // a percentage, and discountType tells which of them the number is.
  const tier = tiers[0]!;
  return {
    promotionId: id,
    promotionType: type,
    discount: tier.amount ?? tier.percentage,
    discountType: tier.amount === undefined ? 'Percentage' : 'Amount',
    minQuantity: tier.from,
    requiredQuantity: missing,
    promotionUnit: PROMOTION_UNITS[tier.unit],
  };
}

/**
 * With a second price from 6, a quantity of 5 gives that price and 6 gives null. It has to be null
 * and not undefined, since answerBasket compares with null to see whether anything was missed.
 */
function missedSecondPrice({ product, line, unitPrice }: PricedLine) {
  const second = secondPrice(product, unitPrice);
  return second && line.quantity < second.from ? second : null;
}

import { randomUUID } from 'node:crypto';
import {
  baskets,
  orders,
  orderStatus,
  type Basket,
  type Line,
  type OrderUnit,
} from '../world/baskets.ts';
import { hasHistory } from '../world/customers.ts';
import { findPoint } from '../world/places.ts';
import { shopsIn } from '../world/basketPrices.ts';
import { text } from '../world/language.ts';
import { fullName, inPiecesAndKilos, round, salesRank, type Product } from '../world/products.ts';
import {
  isAvailableOnline,
  brandsAt,
  findByWebId,
  shopOfCatalog,
  SHOPS,
  webId,
  webProducts,
  type ShopName,
} from '../world/webShop.ts';
import { closingTime } from '../world/slots.ts';
import { answerBasket, answerOrderLimit } from './basketAnswer.ts';
import { picture, say, signedIn, type Context } from './context.ts';
import { addressOf } from '../world/contacts.ts';
import { findProductOf } from './listAnswer.ts';
import { listById } from './lists.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';
import { notFound, refuse } from './refusal.ts';

const MOST_LINES = 200;
/** More of one article than this is no household's shopping. */
const MOST_PIECES = 60;

type Wanted = {
  catalogId: string;
  productId: string;
  orderUnit: OrderUnit;
  quantity: number;
};

export const basketResolvers = {
  pektoSetSelectedShop: ({ shopName }: { shopName: ShopName }, context: Context) => {
    baskets.change(signedIn(context).sub, (basket) => (basket.shop = shopName));
    return { shopName };
  },
  pektoBasketContext: (_: object, context: Context) => answerContext(context),
  pektoBasket: (_: object, context: Context) => {
    const basket = baskets.get(signedIn(context).sub);
    return basket.shop ? answerBasket(basket, context) : null;
  },
  pektoValidateBasket: (_: object, context: Context) => {
    const gone = baskets.get(signedIn(context).sub).lines.filter((line) => {
      const product = findByWebId(`7${line.product}`);
      return !product || !isAvailableOnline(product);
    });
    return { valid: gone.length === 0, removedItems: gone.map(({ id }) => id) };
  },
  listToPektoList: ({ id, catalogId }: { id: string; catalogId: string }, context: Context) => {
    // What is ticked off has been bought.
    const open = listById(id, context).items.filter(({ completedAt }) => completedAt === null);
    const items = open.map((item) => {
      const product = findProductOf(item);
      const isAvailable =
        product !== undefined &&
        webProducts(catalogId).includes(product) &&
        isAvailableOnline(product);
      return {
        // What isn't there has a name as well, and others that could take its place.
        pektoProduct: product
          ? { ...answerPektoProduct(product, context, catalogId), isAvailable }
          : null,
        // The list keeps the name in the language that it was added in.
        listItem: product ? { ...item, description: fullName(product, context.language) } : item,
        quantity: item.product?.quantity ?? 1,
        orderUnit: item.product?.unitCode === 'Kilogram' ? 'Weight' : 'Piece',
      };
    });
    return {
      pektoProducts: items.filter(({ pektoProduct }) => pektoProduct?.isAvailable),
      unavailableProducts: items.filter(({ pektoProduct }) => !pektoProduct?.isAvailable),
    };
  },

  pektoAddProductToBasket: (wanted: Wanted, context: Context) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const line =
        add(basket, wanted, context) ??
        refuse({ status: 400, type: 'PRODUCT_UNAVAILABLE', detail: 'It is sold out for now.' });
      return {
        productId: wanted.productId,
        orderItemId: line.id,
        quantity: line.quantity,
        conversionFactor: line.unit === 'Pack' ? (findByWebId(wanted.productId)?.packSize ?? 1) : 1,
        comment: line.comment,
        orderLimit: answerOrderLimit(basket, context),
      };
    }),
  pektoAddProductsToBasket: (
    { catalogId, products }: { catalogId: string; products: Omit<Wanted, 'catalogId'>[] },
    context: Context,
  ) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const added = products.map((wanted) => ({
        productId: wanted.productId,
        line: add(basket, { ...wanted, catalogId }, context),
      }));
      return {
        products: added.flatMap(({ productId, line }) =>
          line ? [{ productId, orderItemId: line.id }] : [],
        ),
        productsNotProcessed: added.flatMap(({ productId, line }) => (line ? [] : [{ productId }])),
      };
    }),
  pektoUpdateProductFromBasket: (
    {
      orderItemId,
      quantity,
      orderUnit,
      calculateBasket,
      shouldCheckPrinceIncrease,
    }: Wanted & {
      orderItemId: string;
      calculateBasket: boolean;
      shouldCheckPrinceIncrease: boolean;
    },
    context: Context,
  ) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const line = basket.lines.find(({ id }) => id === orderItemId);
      const product = line && findByWebId(`7${line.product}`);
      if (!line || !product) {
        return refuse({
          status: 404,
          type: 'PRODUCT_NOT_FOUND_IN_BASKET',
          title: 'Not found',
          detail: 'There is no such line.',
        });
      }
      if (quantity > 0) {
        if (shouldCheckPrinceIncrease && line.agreedPrice) {
          const reason = 'PRICE_INCREASE';
          refuse({ status: 400, type: reason, message: reason, newPrice: product.price });
        }
        checkAmount(quantity, orderUnit, product, context);
        Object.assign(line, { quantity, unit: orderUnit });
        delete line.agreedPrice;
      } else {
        basket.lines = basket.lines.filter(({ id }) => id !== orderItemId);
      }
      return {
        ...answerBasket(basket, context),
        __typename: calculateBasket
          ? 'PektoUpdatedBasketWithPriceChanges'
          : 'PektoUpdatedBasketWithoutPriceChanges',
        orderLimit: answerOrderLimit(basket, context),
      };
    }),
  pektoEmptyBasket: (_: object, context: Context) => empty(context),
  pektoEmptyBasketV2: (_: object, context: Context) => empty(context),
  pektoAddCommentToProductFromBasket: (
    { orderItemId, comment, remember }: { orderItemId: string; comment: string; remember: boolean },
    context: Context,
  ) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const line = basket.lines.find(({ id }) => id === orderItemId) ?? notFound('line');
      line.comment = comment.slice(0, 240) || null;
      line.isCommentSaved = remember && line.comment !== null;
      return { comment: line.comment };
    }),
  pektoApplyPromotionCode: ({ promotionCode }: { promotionCode: string }, context: Context) =>
    changeBasket(context, (basket) => (basket.promotionCode = promotionCode)),
  pektoDeletePromotionCode: (_: object, context: Context) =>
    changeBasket(context, (basket) => (basket.promotionCode = null)),
  pektoSetDeliveryCarrierType: (
    { deliveryCarrierType }: { deliveryCarrierType: Basket['carrier'] },
    context: Context,
  ) => ({
    orderId: changeBasket(context, (basket) => (basket.carrier = deliveryCarrierType)).orderId,
  }),
};

function changeBasket(context: Context, edit: (basket: Basket) => void) {
  return answerBasket(
    baskets.change(signedIn(context).sub, (basket) => (edit(basket), basket)),
    context,
  );
}

function checkAmount(quantity: number, unit: OrderUnit, product: Product, context: Context) {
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

/** Each product has one line, which grows. Undefined: the web shop doesn't have it now. */
function add(
  basket: Basket,
  { catalogId, productId, orderUnit, quantity }: Wanted,
  context: Context,
): Line | undefined {
  const product = findByWebId(productId);
  if (!product || !isAvailableOnline(product) || quantity <= 0) return undefined;
  const shop = shopOfCatalog(catalogId);
  checkHandover(basket, shop, context);
  const known = basket.lines.find((line) => line.product === product.technicalNumber);
  const amount = known
    ? putTogether(product, known, { unit: orderUnit, quantity })
    : { unit: orderUnit, quantity };
  checkAmount(amount.quantity, amount.unit, product, context);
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
  basket.shop ??= shop;
  basket.lines.push(line);
  return line;
}

type Amount = Pick<Line, 'unit' | 'quantity'>;

/** Three pieces and half a kilo are so many kilos; a pack and two pieces are so many pieces. */
function putTogether(product: Product, one: Amount, other: Amount): Amount {
  if (one.unit === other.unit)
    return { unit: one.unit, quantity: round(one.quantity + other.quantity) };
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
  const [only, another] = brandsAt(point);
  if (another || SHOPS[shop].brand === only) return;
  refuse({ status: 400, type: `${only}_ONLY_HOP`, detail: 'The point has one brand only.' });
}

function empty(context: Context) {
  baskets.change(signedIn(context).sub, (basket) => {
    basket.lines = [];
    basket.promotionCode = null;
  });
  return {
    totalPrice: 0,
    totalPriceWithoutDiscounts: 0,
    totalDiscount: 0,
    orderItemsNotDeleted: [],
  };
}

function answerContext(context: Context) {
  const { sub } = signedIn(context);
  const basket = baskets.get(sub);
  const { shop, lines, point, slot, isAmending } = basket;
  const previouslyBoughtProducts = hasHistory(sub)
    ? webProducts('')
        .filter((product) => salesRank(product) < 60)
        // Lists ask by article number, the web shop by its own.
        .flatMap((product) => [webId(product), product.technicalNumber])
    : [];
  if (!shop)
    return {
      __typename: 'UninitialisedPektoBasketContext',
      shopName: null,
      previouslyBoughtProducts,
    };
  const { country, catalogId } = SHOPS[shop];
  const shops = shopsIn(basket);
  const isDelivered = point !== null && point.service !== 'Collect';
  const place = point && findPoint(point.id);
  const address = point?.address && addressOf(sub, point.address);
  return {
    __typename: 'InitialisedPektoBasketContext',
    shopName: shop,
    previouslyBoughtProducts,
    catalogId,
    dkmCatalogId: SHOPS[country === 'LU' ? 'REDAZ' : 'REDUZ'].catalogId,
    terraviCatalogId: SHOPS[country === 'LU' ? 'TERVLU' : 'TERVBE'].catalogId,
    shopsInBasket: shops.length > 1 ? 'MIXED' : shops[0],
    availableShops: brandsAt(point),
    memberSegments: [],
    basketItemsCount: lines.length,
    basketItemsProductImages: lines.map(({ product }) => picture(`products/${product}`, context)),
    minimumOrderValue: isDelivered ? 40 : null,
    handoverPoint: point && {
      id: point.id,
      name: address ? `${address.addressLines[2]} ${address.addressLines[0]}` : place?.name,
      serviceType: point.service,
      timeSlotDate: slot?.date ?? null,
      timeSlotStart: slot?.start ?? null,
      timeSlotEnd: slot?.end ?? null,
    },
    deliveryAddress: isDelivered ? address : null,
    orderableUntil: slot && closingTime(slot).toISOString(),
    amendableUntil: slot && closingTime(slot).toISOString(),
    isAmendingOrder: isAmending,
    amendableOrderIds: orders
      .get(sub)
      .filter((order) => orderStatus(order) === 'IsAmendable')
      .map(({ orderId }) => orderId),
  };
}

import { randomUUID } from 'node:crypto';
import {
  baskets,
  closingTime,
  orders,
  orderStatus,
  type Basket,
  type Line,
  type OrderUnit,
} from '../world/baskets.ts';
import { hasHistory } from '../world/customers.ts';
import { findPlace } from '../world/places.ts';
import { salesRank } from '../world/products.ts';
import { findByWebId, SHOPS, webId, webProducts, type ShopName } from '../world/webShop.ts';
import { answerBasket } from './basketAnswer.ts';
import { picture, signedIn, type Context } from './context.ts';
import { addressOf } from '../world/contacts.ts';
import { listById } from './lists.ts';
import { answerPektoProduct, isAvailableOnline } from './pektoProductAnswer.ts';
import { notFound, refuse } from './refusal.ts';

const MOST_LINES = 200;
/** More of one article than this is no household's shopping. */
const MOST_PIECES = 60;

type Wanted = { productId: string; orderUnit: OrderUnit; quantity: number };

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
  pektoValidateBasket: (_: object, context: Context) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const gone = basket.lines.filter((line) => !findByWebId(`7${line.product}`));
      basket.lines = basket.lines.filter((line) => !gone.includes(line));
      return { valid: gone.length === 0, removedItems: gone.map(({ id }) => id) };
    }),
  listToPektoList: ({ id, catalogId }: { id: string; catalogId: string }, context: Context) => {
    const items = listById(id, context).items.map((item) => {
      const found = item.product
        ? findByWebId(`7${item.product.technicalArticleNumber}`)
        : undefined;
      const product =
        found && webProducts(catalogId).includes(found) && isAvailableOnline(found) ? found : null;
      return {
        listItem: item,
        pektoProduct: product && answerPektoProduct(product, context, catalogId),
        quantity: item.product?.quantity ?? 1,
        orderUnit: item.product?.unitCode === 'Kilogram' ? 'Weight' : 'Piece',
      };
    });
    return {
      pektoProducts: items.filter(({ pektoProduct }) => pektoProduct !== null),
      unavailableProducts: items.filter(({ pektoProduct }) => pektoProduct === null),
    };
  },

  pektoAddProductToBasket: (wanted: Wanted, context: Context) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const line = add(basket, wanted) ?? notFound('product');
      return {
        productId: wanted.productId,
        orderItemId: line.id,
        quantity: line.quantity,
        conversionFactor: 1,
        comment: line.comment,
        orderLimit: NO_LIMIT,
      };
    }),
  pektoAddProductsToBasket: ({ products }: { products: Wanted[] }, context: Context) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const added = products.map((wanted) => ({
        productId: wanted.productId,
        line: add(basket, wanted),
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
    }: Wanted & { orderItemId: string; calculateBasket: boolean },
    context: Context,
  ) =>
    baskets.change(signedIn(context).sub, (basket) => {
      const line = basket.lines.find(({ id }) => id === orderItemId);
      if (!line) {
        return refuse({
          status: 404,
          type: 'PRODUCT_NOT_FOUND_IN_BASKET',
          title: 'Not found',
          detail: 'There is no such line.',
        });
      }
      if (quantity > 0) {
        checkAmount(quantity, line.product);
        Object.assign(line, { quantity, unit: orderUnit });
      } else {
        basket.lines = basket.lines.filter(({ id }) => id !== orderItemId);
      }
      const answer = answerBasket(basket, context);
      return {
        ...answer,
        __typename: calculateBasket
          ? 'PektoUpdatedBasketWithPriceChanges'
          : 'PektoUpdatedBasketWithoutPriceChanges',
        orderLimit: NO_LIMIT,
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

const NO_LIMIT = { hasExceeded: false, technicalArticleNumbers: [], warnings: [] };

function changeBasket(context: Context, edit: (basket: Basket) => void) {
  return answerBasket(
    baskets.change(signedIn(context).sub, (basket) => (edit(basket), basket)),
    context,
  );
}

function checkAmount(quantity: number, technicalArticleNumber: string) {
  if (quantity <= MOST_PIECES) return;
  refuse({
    status: 400,
    type: 'ORDER_LIMITS_EXCEEDED',
    message: `Een bestelling bevat hoogstens ${MOST_PIECES} stuks van een product.`,
    technicalArticleIds: [technicalArticleNumber],
  });
}

/** Adds to the line that holds the product already. Undefined: the web shop doesn't sell it. */
function add(basket: Basket, { productId, orderUnit, quantity }: Wanted): Line | undefined {
  const product = findByWebId(productId);
  if (!product || !isAvailableOnline(product) || quantity <= 0) return undefined;
  const known = basket.lines.find(
    (line) => line.product === product.technicalNumber && line.unit === orderUnit,
  );
  checkAmount(quantity + (known?.quantity ?? 0), product.technicalNumber);
  if (known) {
    known.quantity += quantity;
    return known;
  }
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
    quantity,
    unit: orderUnit,
    comment: null,
    isCommentSaved: false,
  };
  basket.shop ??= 'REDUZ';
  basket.lines.push(line);
  return line;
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
  const { shop, lines, point, slot, isAmending } = baskets.get(sub);
  const previouslyBoughtProducts = hasHistory(sub)
    ? webProducts('')
        .filter((product) => salesRank(product) < 60)
        .map(webId)
    : [];
  if (!shop)
    return {
      __typename: 'UninitialisedPektoBasketContext',
      shopName: null,
      previouslyBoughtProducts,
    };
  const { country, catalogId } = SHOPS[shop];
  const isDelivered = point !== null && point.service !== 'Collect';
  const place = point && findPlace(point.id);
  const address = point?.address && addressOf(sub, point.address);
  return {
    __typename: 'InitialisedPektoBasketContext',
    shopName: shop,
    previouslyBoughtProducts,
    catalogId,
    dkmCatalogId: SHOPS[country === 'LU' ? 'REDAZ' : 'REDUZ'].catalogId,
    terraviCatalogId: SHOPS[country === 'LU' ? 'TERVLU' : 'TERVBE'].catalogId,
    shopsInBasket: shop,
    availableShops: ['DKM', 'TERV'],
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

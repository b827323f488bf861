/*
 * Answers the app's requests about the shopping basket of whoever is signed in. The resolvers find
 * the basket by the customer's sub, and those that alter it do so inside baskets.change, whose
 * callback edits the basket in place and whose result becomes the answer or feeds it. Adding goes
 * through addLine with its checks, while prices, limits and context are worked out by the answer
 * modules. Turning a list into products only reads and leaves the basket alone. A refusal breaks
 * off the request, so the code after it can count on what was checked.
 */
import { baskets, type Basket } from '../world/baskets.ts';
import { fullName } from '../world/products.ts';
import { findByWebId, isAvailableOnline, webProducts, type ShopName } from '../world/webShop.ts';
import { answerBasket, answerOrderLimit } from './basketAnswer.ts';
import { answerBasketContext } from './basketContext.ts';
import { addLine, checkAmount, type Wanted } from './basketLines.ts';
import { signedIn, type Context } from './context.ts';
import { findProductOf } from './listAnswer.ts';
import { itemsOf } from './listItems.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';
import { notFound, refuse } from './refusal.ts';

export const basketResolvers = {
  pektoSetSelectedShop: ({ shopName }: { shopName: ShopName }, context: Context) => {
    // Lines that are already in the basket keep the shop stored on them; only the choice for the
    // basket as a whole changes.
    baskets.change(signedIn(context).sub, (basket) => (basket.shop = shopName));
    return { shopName };
  },
  pektoBasketContext: (_: object, context: Context) => answerBasketContext(context),
  pektoBasket: (_: object, context: Context) => {
    const basket = baskets.get(signedIn(context).sub);
    // Null until a shop is known, which comes from pektoSetSelectedShop or from the first line
    // that addLine puts in.
    return basket.shop ? answerBasket(basket, context) : null;
  },
  pektoValidateBasket: (_: object, context: Context) => {
    const gone = baskets.get(signedIn(context).sub).lines.filter((line) => {
      // A line stores the technical number, but the lookup takes a web id, which is that number
      // with a 7 in front: 1234 is looked up as 71234.
      const product = findByWebId(`7${line.product}`);
      return !product || !isAvailableOnline(product);
    });
    // The lines stay in the basket: this only reports the ids of those whose product is unknown or
    // not available online now.
    return { valid: gone.length === 0, removedItems: gone.map(({ id }) => id) };
  },
  listToPektoList: ({ id, catalogId }: { id: string; catalogId: string }, context: Context) => {
    // What is ticked off has been bought.
    const open = itemsOf(id, context).filter(({ completedAt }) => completedAt === null);
    const items = open.map((item) => {
      const product = findProductOf(item);
      // The product has to be in this very catalog as well as available online. The search with
      // includes compares objects, so it relies on both lookups giving the same product object.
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
    // An item for which no product was found has a null pektoProduct, so it fails the first filter
    // and passes the second. Each open item thus lands in exactly one of the two lists.
    return {
      pektoProducts: items.filter(({ pektoProduct }) => pektoProduct?.isAvailable),
      unavailableProducts: items.filter(({ pektoProduct }) => !pektoProduct?.isAvailable),
    };
  },

  pektoAddProductToBasket: (wanted: Wanted, context: Context) =>
    baskets.change(signedIn(context).sub, (basket) => {
      // What comes back is the whole line, not just what was added: 2 pieces on top of 3 answer a
      // quantity of 5. Its unit can differ from the wanted one too, so the conversion factor below
      // follows the line.
      const line =
        addLine(basket, wanted, context) ??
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
      // Products are added in turn, so a product named twice grows the line that its first mention
      // made. One that isn't available yields no line and is reported below, but a refusal inside
      // addLine ends the whole request.
      const added = products.map((wanted) => ({
        productId: wanted.productId,
        line: addLine(basket, { ...wanted, catalogId }, context),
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
      // A line whose product can no longer be found is treated like a missing line, since without
      // the product there is no price or piece count to check.
      if (!line || !product) {
        return refuse({
          status: 404,
          type: 'PRODUCT_NOT_FOUND_IN_BASKET',
          title: 'Not found',
          detail: 'There is no such line.',
        });
      }
      if (quantity > 0) {
        // With the check asked for, a line that still has an agreed price is refused and the new
        // price is sent along. Without it, the change goes through and the agreed price is
        // dropped.
        if (shouldCheckPrinceIncrease && line.agreedPrice) {
          const reason = 'PRICE_INCREASE';
          refuse({ status: 400, type: reason, message: reason, newPrice: product.price });
        }
        checkAmount(quantity, orderUnit, product, context);
        // The quantity replaces the old one, unlike in addLine, where it is added: sending 4 for a
        // line of 3 leaves 4.
        Object.assign(line, { quantity, unit: orderUnit });
        delete line.agreedPrice;
      } else {
        // Zero or less takes the line out, without any check of price or amount.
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
      // Only the first 240 characters are kept, and an empty comment is stored as null.
      line.comment = comment.slice(0, 240) || null;
      // There is nothing to remember once the comment is null, whatever was asked.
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
  // The comma passes the basket itself on after the edit and drops what the edit returns, so the
  // answer is worked out from the changed basket.
  return answerBasket(
    baskets.change(signedIn(context).sub, (basket) => (edit(basket), basket)),
    context,
  );
}

function empty(context: Context) {
  // Shop, handover point and time slot stay as they were; only the lines and the promotion code
  // go. The totals are then known to be zero and needn't be calculated.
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

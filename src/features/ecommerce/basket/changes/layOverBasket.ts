import type { GetPektoBasketQuery, PektoUpdateProductFromBasketMutation } from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import type { PektoBasketItem } from '../domain/basketLine';
import { sortLines } from '../domain/temporaryLine';
import { mapUpdatedBasketItemToBasketItem } from '../domain/updatedLine';

/*
 * How the server's basket looks with a change in it. Each gives the same object when the change is in there already:
 * the server's own prices are better than ours.
 */

type Line = Partial<PektoBasketItem>;

const withLines = (
  data: GetPektoBasketQuery,
  edit: (lines: PektoBasketItem[]) => PektoBasketItem[],
): GetPektoBasketQuery => {
  const lines = data.pektoBasket?.items;
  if (!lines) return data;
  const edited = edit(lines);
  const isSame =
    edited.length === lines.length && edited.every((line, index) => line === lines[index]);
  return isSame ? data : { pektoBasket: { ...data.pektoBasket!, items: edited } };
};

const withFields = (line: PektoBasketItem, fields: Line): PektoBasketItem =>
  Object.entries(fields).every(([name, value]) => line[name as keyof Line] === value)
    ? line
    : { ...line, ...fields };

const withAmount = (
  line: PektoBasketItem,
  { quantity, orderUnit }: { quantity: number; orderUnit: OrderUnit },
): PektoBasketItem =>
  line.quantity === quantity && line.orderUnit === orderUnit
    ? line
    : mapUpdatedBasketItemToBasketItem({ updatedItem: { quantity, orderUnit }, basketItem: line });

/** `line` has the whole quantity that the basket will then hold; `known` is what the server has said since. */
export const layAddition = (
  data: GetPektoBasketQuery,
  line: PektoBasketItem,
  known: Line = {},
): GetPektoBasketQuery =>
  withLines(data, (lines) => {
    const isThere = lines.some(({ productId }) => productId === line.productId);
    if (!isThere) return sortLines([{ ...line, ...known }, ...lines]);
    return lines.map((present) =>
      present.productId === line.productId
        ? withFields(withAmount(present, { ...line, ...known }), known)
        : present,
    );
  });

export const layAmount = (
  data: GetPektoBasketQuery,
  { productId, ...amount }: { productId: string; quantity: number; orderUnit: OrderUnit },
  isAccepted = false,
): GetPektoBasketQuery =>
  withLines(data, (lines) => {
    const edited =
      amount.quantity === 0
        ? lines.filter((line) => line.productId !== productId)
        : lines.map((line) => (line.productId === productId ? withAmount(line, amount) : line));
    const before = lines.find((line) => !edited.includes(line));
    return isAccepted && before ? edited.map((line) => toBeCounted(line, before)) : edited;
  });

/** What is still missing for an offer that both lines count for, the server says with its next basket. */
function toBeCounted(line: PektoBasketItem, changed: PektoBasketItem): PektoBasketItem {
  const offers = changed.missedPromotions?.map(({ promotionId }) => promotionId) ?? [];
  if (!line.missedPromotions?.some(({ promotionId }) => offers.includes(promotionId))) return line;
  const missedPromotions = line.missedPromotions.map((missed) =>
    offers.includes(missed.promotionId) ? { ...missed, requiredQuantity: null } : missed,
  );
  return { ...line, missedPromotions };
}

export const layComment = (
  data: GetPektoBasketQuery,
  lineId: string,
  comment: string,
  isCommentSaved: boolean,
): GetPektoBasketQuery =>
  withLines(data, (lines) =>
    lines.map((line) =>
      line.productId === lineId ? withFields(line, { comment, isCommentSaved }) : line,
    ),
  );

type UpdatedBasket = NonNullable<
  PektoUpdateProductFromBasketMutation['pektoUpdateProductFromBasket']
>;

/** The new prices of the whole basket, if the server was asked for them. */
export function layPrices(data: GetPektoBasketQuery, answer: UpdatedBasket): GetPektoBasketQuery {
  const basket = data.pektoBasket;
  if (!basket || answer.__typename !== 'PektoUpdatedBasketWithPriceChanges') return data;
  const { __typename, items, orderLimit, ...totals } = answer;
  const tooMuch = orderLimit?.technicalArticleNumbers ?? [];
  return {
    pektoBasket: {
      ...basket,
      ...totals,
      warnings: orderLimit?.warnings ?? [],
      items: (basket.items ?? []).map((line) => {
        const hasExceededOrderLimit =
          !!line.technicalArticleNumber && tooMuch.includes(line.technicalArticleNumber);
        const priced = items?.find(({ orderItemId }) => orderItemId === line.orderItemId);
        return withFields(line, {
          hasExceededOrderLimit,
          ...(priced && {
            appliedPromotionsTotalDiscount: priced.appliedPromotionsTotalDiscount,
            missedPrice2: priced.missedPrice2,
            basePrice: priced.basePrice ?? line.basePrice,
            totalPrice: priced.totalPrice ?? line.totalPrice,
          }),
        });
      }),
    },
  };
}

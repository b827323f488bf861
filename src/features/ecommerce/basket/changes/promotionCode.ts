import type { GetPektoBasketQuery, PektoApplyPromotionCodeMutation } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { PEKTO_BASKET_KEYS } from '../data/queryKeys';
import {
  getPektoBasketDocument,
  pektoApplyPromotionCodeDocument,
  pektoDeletePromotionCodeDocument,
} from '../operations';

type Answer = PektoApplyPromotionCodeMutation['pektoApplyPromotionCode'];

type Code = { orderId: string; promotionCode: string };

/** Both show once the server has counted the basket again. */
const PROMOTION_CODE = {
  needsConnection: true,
  touches: ({ orderId }: { orderId: string }) => [`promotion code of ${orderId}`],
  explain: () => null,
};

/** One that isn't valid is kept too: the basket says so. */
export const applyPromotionCode = defineChange<Code, Answer>({
  ...PROMOTION_CODE,
  name: 'pektoApplyPromotionCode',
  describe: ({ promotionCode }) => promotionCode,
  send: async (input, { request }) =>
    (await request(pektoApplyPromotionCodeDocument, input)).pektoApplyPromotionCode,
  find: ({ orderId, promotionCode }, server) => findBasket(server, orderId, promotionCode),
}).showIn(PEKTO_BASKET_KEYS.pektoBasket, (data, _input, { reply }) => layAnswer(data, reply), {
  hasCounts: true,
});

export const deletePromotionCode = defineChange<Pick<Code, 'orderId'>, Answer>({
  ...PROMOTION_CODE,
  name: 'pektoDeletePromotionCode',
  describe: ({ orderId }) => orderId,
  send: async (input, { request }) =>
    (await request(pektoDeletePromotionCodeDocument, input)).pektoDeletePromotionCode,
  find: ({ orderId }, server) => findBasket(server, orderId, ''),
}).showIn(PEKTO_BASKET_KEYS.pektoBasket, (data, _input, { reply }) => layAnswer(data, reply), {
  hasCounts: true,
});

/** The basket, if it is that one and has this code. */
async function findBasket({ request }: Server, orderId: string, code: string) {
  const { pektoBasket } = await request(getPektoBasketDocument, {});
  const isThere =
    pektoBasket?.orderId === orderId &&
    (pektoBasket.promotionCode?.code ?? '').toLowerCase() === code.toLowerCase();
  return isThere ? pektoBasket : undefined;
}

/** A basket that has the code already is younger than the answer. */
function layAnswer(data: GetPektoBasketQuery, answer: Answer | undefined): GetPektoBasketQuery {
  const basket = data.pektoBasket;
  if (!basket || !answer) return data;
  const isIn =
    (basket.promotionCode?.code ?? '') === (answer.promotionCode?.code ?? '') &&
    basket.promotionCode?.isValid === answer.promotionCode?.isValid;
  return isIn ? data : { pektoBasket: { ...basket, ...answer } };
}

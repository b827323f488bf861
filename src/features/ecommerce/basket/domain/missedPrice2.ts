import type { PektoBasketItem } from './basketLine';

type Line = Pick<PektoBasketItem, 'missedPrice2' | 'missedPromotions'>;

const hasMissedPromotion = ({ missedPromotions }: Line) => !!missedPromotions?.length;

/** With a little more in the basket the second price would count. */
export const isProductWithMissedPrice2 = ({ missedPrice2 }: Line) =>
  !!missedPrice2 && Object.keys(missedPrice2).length > 0;

export const isProductWithMissedPrice2AndMissedPromotion = (line: Line) =>
  isProductWithMissedPrice2(line) && hasMissedPromotion(line);

/** Ask it only of a line that misses both. */
export const isMissedPrice2EasiestToReach = ({ missedPrice2, missedPromotions }: Line) =>
  (missedPrice2?.minQuantity ?? 0) < (missedPromotions?.[0]?.minQuantity ?? 0);

/** What is nearest is offered: the second price, or otherwise the promotion. */
export const isConsiderMissedPrice2 = (line: Line) =>
  isProductWithMissedPrice2AndMissedPromotion(line)
    ? isMissedPrice2EasiestToReach(line)
    : isProductWithMissedPrice2(line);

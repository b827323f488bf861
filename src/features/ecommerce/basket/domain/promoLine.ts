import { parseAscii } from '@/app/text/characters';
import type { PektoBasketItem } from './basketLine';
import { isConsiderMissedPrice2 } from './missedPrice2';

const finished = new WeakMap<PektoBasketItem, PektoBasketItem>();

/** A line as it is read: with the promotion text that helps most. The same line gives the same object. */
export function withPromoLine(line: PektoBasketItem): PektoBasketItem {
  const known = finished.get(line);
  if (known) return known;
  const promoLine = choosePromoLine(line);
  const result = promoLine === line.promoLine ? line : { ...line, promoLine };
  finished.set(line, result);
  return result;
}

function choosePromoLine(line: PektoBasketItem) {
  if (isConsiderMissedPrice2(line)) return parseAscii(line.missedPrice2?.strapLine ?? '');
  return line.missedPromotions?.length === 0 ? null : line.promoLine;
}

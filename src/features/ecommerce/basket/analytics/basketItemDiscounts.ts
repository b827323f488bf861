import { translate } from '@/i18n/engine';
import { isValidString } from '@/app/text/isString';
import type { PektoBasketItem } from '../domain/basketLine';

/** What a line of the basket saves, in goods and in costs. */
export function mapPektoBasketItemDiscounts(line: PektoBasketItem) {
  const discounts = [
    ...(line.appliedPromotions ?? []).map((promotion) => ({
      id: promotion?.promotionId,
      name: line.promoLine || 'unknown',
      value: String(promotion?.amountDiscount ?? 0),
      status: 'applied',
    })),
    ...describeSavedCost(
      line.serviceCostPromoId,
      'FREE_SERVICE_COST',
      'pekto:ServiceCostAction.Details.PromotionText',
    ),
    ...describeSavedCost(
      line.homeDeliveryCostPromoId,
      'FREE_HOME_DELIVERY_COST',
      'pekto:HomeDeliveryCostAction.Details.PromotionText',
    ),
  ];
  return discounts.length > 0 ? discounts : undefined;
}

const describeSavedCost = (
  id: string | null | undefined,
  type: string,
  textKey: Parameters<typeof translate>[0],
) =>
  isValidString(id) ? [{ id, name: translate(textKey), value: '0', type, status: 'applied' }] : [];

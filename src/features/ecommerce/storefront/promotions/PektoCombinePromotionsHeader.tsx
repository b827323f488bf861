/*
 * Draws the head of a combined promotion: a row with its period and below it the steps, measured
 * against the basket lines that belong to the promotion. The promotion's id and products go
 * through useLinesInPromotion, the steps through usePromotionsAtHandover, and both results meet in
 * ShopsPromotionSteps.
 */
import {
  isHomeDeliveryService,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import {
  type PromotionLine,
  ShopsPromotionSteps,
  ShopsPromotionValidityListItem,
  ShopsPromotionValidityListItemLoader,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { type PromotedProducts, useLinesInPromotion } from './useLinesInPromotion';
import { usePromotionsAtHandover } from './usePromotionsAtHandover';

type PektoCombinePromotionsHeaderProps = PromotedProducts & {
  isLoading: boolean;
  steps: readonly PromotionLine[];
  startDate: string;
  endDate: string;
};

/** How long a promotion over several products holds, and how far the basket is with each tier. */
export function PektoCombinePromotionsHeader({
  isLoading,
  steps,
  startDate,
  endDate,
  ...promoted
}: PektoCombinePromotionsHeaderProps) {
  const { t } = useTranslation();
  // All hooks run before the return for loading; moving one below it would change the hook order
  // between renders.
  const lines = useLinesInPromotion(promoted);
  const heldSteps = usePromotionsAtHandover(steps);
  // Without a handover point the service type is undefined.
  const isHomeDelivery = isHomeDeliveryService(usePektoBasketContextHandoverPoint()?.serviceType);
  // Two placeholder rows stand for the period and the steps, so the sticky index of 1 fits both
  // branches.
  if (isLoading) {
    return (
      <StickyHeader stickyHeaderIndex={1}>
        <ShopsPromotionValidityListItemLoader />
        <ShopsPromotionValidityListItemLoader />
      </StickyHeader>
    );
  }
  const period = { from: startDate, to: endDate };
  return (
    <StickyHeader stickyHeaderIndex={1}>
      <ShopsPromotionValidityListItem
        label={
          isHomeDelivery
            ? t('pekto:Promotions.Combine.HomeDelivery.ValidUntil', period)
            : t('pekto:Promotions.Combine.ValidUntil', period)
        }
      />
      <ShopsPromotionSteps promoSteps={heldSteps} lines={lines} />
    </StickyHeader>
  );
}

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/states/EmptyState';
import {
  usePektoBasketContextAmendableOrderIds,
  usePektoBasketContextIsAmendingOrder,
} from '../../data/basketContextSelectors';
import { AmendableOrderInvitation } from './AmendableOrderInvitation';

/** Nothing in the basket. An open order can still be added to, unless the basket is one that was reopened. */
export function PektoBasketSectionListEmpty() {
  const { t } = useTranslation();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const [orderId] = usePektoBasketContextAmendableOrderIds() ?? [];
  const nothing = (
    <EmptyState
      icon="FunctionalShoppingcartEmpty"
      title={t('pekto:Basket.EmptyState.HeroMessage')}
      body={t('pekto:Basket.EmptyState.BodyCopy')}
    />
  );
  return orderId && !isAmendingOrder ? (
    <AmendableOrderInvitation orderId={orderId} fallback={nothing} />
  ) : (
    nothing
  );
}

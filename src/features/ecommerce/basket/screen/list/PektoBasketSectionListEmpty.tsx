import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/states/EmptyState';
import { usePektoBasketContextAmendableOrderIds } from '../../data/basketContextSelectors';
import { AmendableOrderInvitation } from './AmendableOrderInvitation';

/** Nothing in the basket. An open order can still be added to. */
export function PektoBasketSectionListEmpty() {
  const { t } = useTranslation();
  const [orderId] = usePektoBasketContextAmendableOrderIds() ?? [];
  const nothing = (
    <EmptyState
      icon="FunctionalShoppingcartEmpty"
      title={t('pekto:Basket.EmptyState.HeroMessage')}
      body={t('pekto:Basket.EmptyState.BodyCopy')}
    />
  );
  return orderId ? <AmendableOrderInvitation orderId={orderId} fallback={nothing} /> : nothing;
}

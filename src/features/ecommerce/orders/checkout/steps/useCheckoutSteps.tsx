import { useMemo, useState } from 'react';
import { useHasPassed } from '@/app/helpers/useHasPassed';
import { usePektoBasket, usePektoBasketContextHandoverPoint } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useKeptState } from '@/navigation/useKeptState';
import type { Step } from '@/ui/steps/HorizontalStepper';
import { usePektoCarrierTypes } from '../form/carrierTypes';
import { PektoCheckoutForgottenFavorites } from '../missed/PektoCheckoutForgottenFavorites';
import { PektoCheckoutMissedPromotions } from '../missed/PektoCheckoutMissedPromotions';
import { usePektoForgottenFavorites } from '../missed/usePektoForgottenFavorites';
import { PektoCheckoutSummary } from '../summary/PektoCheckoutSummary';
import { PektoCheckoutStepFooter } from './PektoCheckoutStepFooter';

type Steps = ReadonlyMap<string, Step>;
type Shown = { favorites: boolean; promotions: boolean };

/** In milliseconds. An order can do without suggestions. */
const LONGEST_WAIT = 3_000;

/**
 * The steps of this checkout, in their order; the order is placed at the last one. Nothing until all is known: a step
 * that came or went later would push the customer off the page, also where the page is loaded again.
 */
export function useCheckoutSteps(): Steps | undefined {
  const { t } = useTranslation();
  const { forgottenFavorites, isLoading } = usePektoForgottenFavorites();
  const { pektoBasket, isLoading: isBasketLoading, isUnknown } = usePektoBasket();
  const hasMissedOffer = Boolean(
    pektoBasket?.hasItemWithMissedPromotion || pektoBasket?.hasItemWithMissedPrice2,
  );
  const [shown, setShown] = useKeptState<Shown | undefined>('steps', undefined);
  const [isOpen, setIsOpen] = useState(false);
  const isWaiting = !useHasPassed(LONGEST_WAIT) && isLoading;
  // For the summary: boxes that came late would push away what the customer is reading.
  const areBoxesLoading = usePektoCarrierTypes({
    serviceType: usePektoBasketContextHandoverPoint()?.serviceType ?? undefined,
  }).isLoading;
  if (!isOpen && !isWaiting && !isBasketLoading && !isUnknown && !areBoxesLoading) {
    setIsOpen(true);
    if (!shown) setShown({ favorites: forgottenFavorites.length > 0, promotions: hasMissedOffer });
  }

  return useMemo(() => {
    if (!isOpen || !shown) return undefined;
    const steps = new Map<string, Step>();
    if (shown.favorites)
      steps.set('forgotten-favorites', {
        title: t('pekto:Checkout.Steps.NothingForgotten'),
        renderStep: ({ onPressNextStep }) => (
          <PektoCheckoutForgottenFavorites>
            <PektoCheckoutStepFooter
              onPressNextStep={() => {
                // What was added here can be a little short of an offer itself.
                if (hasMissedOffer) setShown({ favorites: true, promotions: true });
                onPressNextStep();
              }}
            />
          </PektoCheckoutForgottenFavorites>
        ),
      });
    if (shown.promotions)
      steps.set('missed-promos', {
        title: t('pekto:Checkout.Steps.MissedPromos'),
        renderStep: ({ onPressNextStep }) => (
          <PektoCheckoutMissedPromotions>
            <PektoCheckoutStepFooter onPressNextStep={onPressNextStep} />
          </PektoCheckoutMissedPromotions>
        ),
      });
    return steps.set('summary', {
      title: t('pekto:Checkout.Steps.Confirm'),
      renderStep: () => <PektoCheckoutSummary />,
    });
  }, [hasMissedOffer, isOpen, setShown, shown, t]);
}

import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { Step } from '@/ui/steps/HorizontalStepper';
import { PektoCheckoutSummary } from '../summary/PektoCheckoutSummary';

/** The steps of this checkout, in their order. The order is placed at the last one. */
export function useCheckoutSteps(): ReadonlyMap<string, Step> {
  const { t } = useTranslation();
  return useMemo(
    () =>
      new Map([
        [
          'summary',
          { title: t('pekto:Checkout.Steps.Confirm'), renderStep: () => <PektoCheckoutSummary /> },
        ],
      ]),
    [t],
  );
}

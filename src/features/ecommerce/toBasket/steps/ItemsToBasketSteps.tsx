import { useEffect, useMemo, useState } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  getShownContext,
  usePektoBasketContext,
  usePektoBasketContextIsDefined,
} from '@/features/ecommerce/basket';
import { ScreenSteps } from '@/navigation/ScreenSteps';
import { FailureState } from '@/ui/states/FailureState';
import { Loader } from '@/ui/states/Loader';
import type { Step } from '@/ui/steps/HorizontalStepper';
import type { OrderMethod } from '../conversion/conversion';
import { useCloseOrderOnLeaving } from './useCloseLeftOrder';

type ItemsToBasketStepsProps = {
  /** With "order-method" first. */
  steps: ReadonlyMap<string, Step>;
  orderMethod: OrderMethod | null;
  onChangeOrderMethod: (orderMethod: OrderMethod) => void;
};

/** The way of many products into the basket: where to, how they are handed over, and a last look. */
export function ItemsToBasketSteps({
  steps,
  orderMethod,
  onChangeOrderMethod,
}: ItemsToBasketStepsProps) {
  const { isLoading, refetch } = usePektoBasketContext();
  const isKnown = usePektoBasketContextIsDefined() === true;
  const hasChoice = useHasChoice(isKnown && !isLoading);
  useCloseOrderOnLeaving(orderMethod);

  // Only who says so has a basket emptied: this one may be filled on another phone until the products are added.
  const chooseBasket = useLatestCallback(() => {
    if (!orderMethod) onChangeOrderMethod({ method: 'existing-basket' });
  });
  useEffect(() => {
    if (hasChoice === false) chooseBasket();
  }, [chooseBasket, hasChoice]);

  const shownSteps = useMemo(
    () => (hasChoice ? steps : new Map([...steps].filter(([key]) => key !== 'order-method'))),
    [hasChoice, steps],
  );
  if (hasChoice === undefined)
    return isLoading ? <Loader /> : <FailureState onRetry={() => void refetch()} />;
  return <ScreenSteps steps={shownSteps} />;
}

/** Decided once: adding products changes the basket, but not the way that led there. */
function useHasChoice(isKnown: boolean): boolean | undefined {
  const [hasChoice, setHasChoice] = useState<boolean>();
  if (isKnown && hasChoice === undefined) {
    const { amendableOrderIds, basketItemsCount } = getShownContext() ?? {};
    setHasChoice(Boolean(amendableOrderIds?.length) || Number(basketItemsCount ?? 0) > 0);
  }
  return hasChoice;
}

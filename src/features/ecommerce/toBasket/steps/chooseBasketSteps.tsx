import type { Translate } from '@/i18n/engine';
import type { Step } from '@/ui/steps/HorizontalStepper';
import type { HandoverWindowChoice, OrderMethod } from '../conversion/conversion';
import { ItemsToBasketHandoverContext } from './ItemsToBasketHandoverContext';
import { ItemsToBasketOrderMethod } from './ItemsToBasketOrderMethod';

type Choices = {
  t: Translate;
  /** Explains what can be chosen first. */
  information: string;
  setOrderMethod: (orderMethod: OrderMethod) => void;
  setHandoverWindow: (choice: HandoverWindowChoice | null) => void;
};

/** What is asked before a last look at the products: where they go, and how they are handed over. */
export const chooseBasketSteps = ({
  t,
  information,
  setOrderMethod,
  setHandoverWindow,
}: Choices): [string, Step][] => [
  [
    'order-method',
    {
      title: t('pekto:DkmListToBasket.Steps.OrderMethod.Title'),
      renderStep: ({ stepIndex, onPressElement }) => (
        <ItemsToBasketOrderMethod
          title={information}
          stepIndex={stepIndex}
          onPressStep={onPressElement}
          setOrderMethod={setOrderMethod}
        />
      ),
    },
  ],
  [
    'handover-context',
    {
      title: t('pekto:DkmListToBasket.Steps.HandoverContext.Title'),
      renderStep: ({ onPressNextStep }) => (
        <ItemsToBasketHandoverContext
          onPressNextStep={onPressNextStep}
          setHandoverWindow={setHandoverWindow}
        />
      ),
    },
  ],
];

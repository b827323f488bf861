/*
 * Leads the customer through the choices for an order and ends with a check of the products. The
 * order method and handover window live here, are set by the earlier steps and are read by the
 * last one. The ingredients come from the route, as does a swapped product when the customer
 * returns from the alternatives.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { PektoOnboardedGuard } from '@/features/ecommerce/orders';
import {
  chooseBasketSteps,
  type HandoverWindowChoice,
  ItemsToBasketSteps,
  type OrderMethod,
} from '@/features/ecommerce/toBasket';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import type { Step } from '@/ui/steps/HorizontalStepper';
import { IngredientsToPektoBasketVerifyStep } from './IngredientsToPektoBasketVerifyStep';

/** Orders what a recipe needs. */
export function IngredientsToBasketStepsScreen() {
  // The steps are a component of their own, so their state and hooks start only when the guard
  // renders its children. Closing the guard goes back one screen.
  const navigation = useNavigation();
  return (
    <PektoOnboardedGuard onClose={navigation.goBack}>
      <IngredientsToBasketSteps />
    </PektoOnboardedGuard>
  );
}

function IngredientsToBasketSteps() {
  const { t } = useTranslation();
  const { params } =
    useRoute<RouteProp<RouteParameters, 'INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN'>>();
  // Both choices are null until a step sets them. The verify step orders nothing while the order
  // method is null.
  const [orderMethod, setOrderMethod] = useKeptState<OrderMethod | null>('orderMethod', null);
  const [handoverWindow, setHandoverWindow] = useKeptState<HandoverWindowChoice | null>(
    'handoverWindow',
    null,
  );

  // A Map keeps the order of insertion, so the check comes after the steps that fill in its
  // choices. Both choices are dependencies because renderStep closes over them: without them the
  // last step would still see null after a choice.
  const steps = useMemo(
    () =>
      new Map<string, Step>([
        ...chooseBasketSteps({
          t,
          information: t('Recipe.Detail.Tabs.Ingredients.AddToList.Pekto.OrderMethod.Subtitle'),
          setOrderMethod,
          setHandoverWindow,
        }),
        [
          'verify-recipes',
          {
            title: t('pekto:DkmListToBasket.Steps.Summary.Title'),
            // The route may have no params at all, hence the optional access. A swap is merged
            // into the existing params, so the ingredients are still there next to it.
            renderStep: () => (
              <IngredientsToPektoBasketVerifyStep
                ingredients={params?.ingredients}
                swappedIngredientName={params?.swappedIngredientName}
                swappedProduct={params?.swappedProduct}
                orderMethod={orderMethod}
                handoverWindow={handoverWindow}
              />
            ),
          },
        ],
      ]),
    [handoverWindow, orderMethod, params, setHandoverWindow, setOrderMethod, t],
  );
  return (
    <ItemsToBasketSteps
      steps={steps}
      orderMethod={orderMethod}
      onChangeOrderMethod={setOrderMethod}
    />
  );
}

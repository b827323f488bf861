import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { HorizontalStepper, type Step } from '@/ui/steps/HorizontalStepper';
import { IngredientsToShoppingListVerifyStep } from './IngredientsToShoppingListVerifyStep';

const TITLES = {
  dkm: ['Dkm.Steps.PreferredStore', 'Dkm.Steps.Verify'],
  transversal: ['Transversal.Steps.Add', 'Transversal.Steps.Verify'],
} as const;

/** The store or the list is chosen already, which the steps show as done. */
export function IngredientsToShoppingListStepsScreen() {
  const { t } = useTranslation();
  const { params } =
    useRoute<RouteProp<RouteParameters, 'INGREDIENTS_TO_SHOPPING_LIST_STEPS_SCREEN'>>();
  const steps = useMemo(() => {
    const [chosen, verify] = TITLES[params.shoppingListType];
    const title = (step: typeof chosen | typeof verify) =>
      t(`Recipe.Detail.Tabs.Ingredients.AddToList.${step}.Title`);
    return new Map<string, Step>([
      ['chosen', { title: title(chosen), renderStep: () => null }],
      [
        'verify',
        {
          title: title(verify),
          renderStep: () => <IngredientsToShoppingListVerifyStep {...params} />,
        },
      ],
    ]);
  }, [params, t]);
  return <HorizontalStepper steps={steps} initialStep={2} scrollEnabled={false} />;
}

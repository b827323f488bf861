/*
 * Shows how adding ingredients to the basket ended, with one screen for full success and one for
 * products that were refused. Both read the outcome from their route and leave the primary button
 * to the same hook, which picks the order or the basket as its target. The tertiary button leads
 * back to the recipes. On success each button press is tracked before the navigation starts.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { illustrationsSuccessIngredientsToBasket } from '@/theme/illustrations/pictures';
import { ResultPage } from '../productize/ResultPage';
import { returnToRecipes } from '../productize/returnToRecipes';
import { useSuccessDescription } from '../productize/useSuccessDescription';
import { useTertiaryBackAction } from '../productize/useTertiaryBackAction';
import { trackIngredientsAddedToBasket } from '../recipeEvents';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';
import { useShowOrdered } from './useShowOrdered';

const TEXTS = 'Recipe.Detail.Tabs.Ingredients.AddToBasket';

/**
 * Shared by both screens, so a partial result shows the same picture as a full one.
 */
const ANIMATION = {
  source: 'ingredients_to_pekto_basket',
  fallbackImage: illustrationsSuccessIngredientsToBasket,
};

/** The basket took everything. */
export function IngredientsToBasketSuccessScreen() {
  const { t } = useTranslation();
  const { showOrdered, isReservation } = useShowOrdered();
  const { fromMealplanner } = useSelectedRecipeForProductisation();
  const show = t(`${TEXTS}.SuccessScreen.PrimaryButton`);
  // The label follows the place that goBack leads to. The same text goes to the tracking, so the
  // event carries what the customer read.
  const back = t(
    fromMealplanner
      ? `${TEXTS}.SuccessScreen.TertiaryButtonFromMealplanner`
      : `${TEXTS}.SuccessScreen.TertiaryButton`,
  );
  const { goBack } = useTertiaryBackAction({ tertiaryButtonLabel: back });
  return (
    <ResultPage
      animation={ANIMATION}
      title={t(`${TEXTS}.SuccessScreen.Title`)}
      description={useSuccessDescription('AddToBasket')}
      primary={{
        title: show,
        // isReservation comes from the same hook as showOrdered, so the tracked name agrees with
        // the target: the order if there is an order id to return to, otherwise the basket.
        onPress() {
          trackIngredientsAddedToBasket({
            interactionName: isReservation ? 'click: return to order' : 'click: return to basket',
            buttonLabel: show,
          });
          showOrdered();
        },
      }}
      tertiary={{ title: back, onPress: goBack }}
    />
  );
}

/** Names what the basket didn't take. */
export function IngredientsToBasketSomeFailedScreen() {
  const { t } = useTranslation();
  const { showOrdered } = useShowOrdered();
  // Names, not ids. A refused product whose name could not be found is left out, so this can be
  // empty although something failed.
  const { failedProducts } =
    useRoute<RouteProp<RouteParameters, 'INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN'>>().params;
  return (
    <ResultPage
      animation={ANIMATION}
      title={t(`${TEXTS}.SomeFailedScreen.Title`)}
      failedProducts={failedProducts}
      primary={{ title: t(`${TEXTS}.SomeFailedScreen.PrimaryButton`), onPress: showOrdered }}
      tertiary={{
        title: t(`${TEXTS}.SomeFailedScreen.TertiaryButton`),
        // Goes to the recipes home wherever the recipe was found. Unlike the success screen, it
        // doesn't look at fromMealplanner.
        onPress: () => returnToRecipes('RECIPES_HOME'),
      }}
    />
  );
}

/*
 * Shows how adding ingredients to a shopping list ended, with one screen for full success and one
 * for what was left out. The route params say which list it was, and both screens use them to open
 * that list from the primary button. The type of list also picks the texts on success and the
 * subtype when the list is opened. The second screen also covers the case that nothing was added.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { openList } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import {
  illustrationsErrorSomethingWentWrong,
  illustrationsSuccessIngredientsToDkmList,
} from '@/theme/illustrations/pictures';
import { ResultPage } from '../productize/ResultPage';
import { returnToRecipes } from '../productize/returnToRecipes';
import { useSuccessDescription } from '../productize/useSuccessDescription';
import { useTertiaryBackAction } from '../productize/useTertiaryBackAction';
import { trackIngredientsAddedToBasket } from '../recipeEvents';
import type { ListForIngredients } from '../screens';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';
import { useIngredientsListId } from './useIngredientsListId';

const TEXTS = 'Recipe.Detail.Tabs.Ingredients.AddToList';

/**
 * For the success screen only. The other one shows a still image that depends on the result.
 */
const ANIMATION = {
  source: 'ingredients_to_dkm_basket',
  fallbackImage: illustrationsSuccessIngredientsToDkmList,
};

/** Everything is on the list. */
export function IngredientsToShoppingListSuccessScreen() {
  const { t } = useTranslation();
  const { params } =
    useRoute<
      RouteProp<RouteParameters, 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SUCCESS_SCREEN'>
    >();
  const showList = useShowList(params);
  const { fromMealplanner } = useSelectedRecipeForProductisation();
  // Part of the translation keys below, so it has to match their spelling. The type dkm gives
  // AddToList.Dkm.SuccessScreen.PrimaryButton, and any other type takes the Transversal texts.
  const type = params.shoppingListType === 'dkm' ? 'Dkm' : 'Transversal';
  const show = t(`${TEXTS}.${type}.SuccessScreen.PrimaryButton`);
  // Chosen by the same flag that decides where goBack leads, so the text and the target agree. It
  // is also the label in the tracking.
  const back = t(
    fromMealplanner
      ? `${TEXTS}.${type}.SuccessScreen.TertiaryButtonFromMealplanner`
      : `${TEXTS}.${type}.SuccessScreen.TertiaryButton`,
  );
  const { goBack } = useTertiaryBackAction({ tertiaryButtonLabel: back });
  return (
    <ResultPage
      animation={ANIMATION}
      title={t(`${TEXTS}.SuccessScreen.Title`)}
      description={useSuccessDescription(`AddToList.${type}`)}
      primary={{
        title: show,
        // Tracks first and navigates after. The name uses the type as it is in the route, so dkm
        // gives "click: return to dkm list".
        onPress() {
          trackIngredientsAddedToBasket({
            interactionName: `click: return to ${params.shoppingListType} list`,
            buttonLabel: show,
          });
          showList();
        },
      }}
      tertiary={{ title: back, onPress: goBack }}
    />
  );
}

/** Names what the list didn't take. */
export function IngredientsToShoppingListSomeFailedScreen() {
  const { t } = useTranslation();
  // isNothingAdded changes only the image: the error picture if the list took nothing, the success
  // picture if it took a part. The title and the buttons stay the same.
  const { params } =
    useRoute<
      RouteProp<RouteParameters, 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SOME_FAILED_SCREEN'>
    >();
  return (
    <ResultPage
      image={
        params.isNothingAdded
          ? illustrationsErrorSomethingWentWrong
          : illustrationsSuccessIngredientsToDkmList
      }
      title={t(`${TEXTS}.SomeFailedScreen.Title`)}
      failedProducts={params.failedProducts}
      primary={{
        title: t(`${TEXTS}.SomeFailedScreen.PrimaryButton`),
        onPress: useShowList(params),
      }}
      tertiary={{
        title: t(`${TEXTS}.SomeFailedScreen.TertiaryButton`),
        // Leads to the recipes home even if the recipe was found in the weekly plan.
        onPress: () => returnToRecipes('RECIPES_HOME'),
      }}
    />
  );
}

/**
 * Calls a hook, so it has to run on each render and not inside a press handler. What it returns is
 * the function for the press.
 */
function useShowList(list: ListForIngredients) {
  // Looked up while rendering, so a press opens the list with the id known at the latest render.
  const listId = useIngredientsListId(list);
  const listSubType =
    list.shoppingListType === 'dkm' ? ListSubTypeV2.Dkm : ListSubTypeV2.Transversal;
  // The id and the subtype both come from the same params, so they describe one list.
  return () => openList({ listId, listSubType });
}

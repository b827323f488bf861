import { CommonActions, useNavigation } from '@react-navigation/native';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useCreateOrUpdateListItems } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { useToast } from '@/ui/toasts/useToast';
import type { IngredientsList, StoreProposal } from '../productize/productizedIngredients';
import type { ListForIngredients } from '../screens';
import { useRememberRecipe } from '../useRememberRecipe';
import { getFailedIngredients } from './failedIngredients';
import { trackIngredientsOnList } from './trackIngredientsOnList';
import { generateTemporaryShoppingListItem } from './temporaryListItem';
import { useIngredientsListId } from './useIngredientsListId';

type Chosen = IngredientsList<StoreProposal>;

/** Puts what was chosen on the list in one go, remembers the recipe, and shows what became of it. */
export function useAddProductizedShoppingListProducts(list: ListForIngredients) {
  const navigation = useNavigation();
  const listId = useIngredientsListId(list);
  const { t } = useTranslation();
  const { showToast } = useToast();
  const isLeft = useIsLeft();
  const rememberRecipe = useRememberRecipe();
  const { handleCreateOrUpdateListItems, isCreatingOrUpdateListItems } =
    useCreateOrUpdateListItems();

  function showResult(failedProducts: string[], isNothingAdded: boolean) {
    const target = { ...list, shoppingListId: listId };
    const route = failedProducts.length
      ? { name: SOME_FAILED, params: { ...target, failedProducts, isNothingAdded } }
      : { name: 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SUCCESS_SCREEN', params: target };
    // The way there is over: nobody comes back to add everything again.
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
  }

  /** For who has closed the screen meanwhile. */
  function tellResult(failedProducts: string[]) {
    const isIncomplete = failedProducts.length > 0;
    showToast({
      text: isIncomplete
        ? `${t(`${TEXTS}.SomeFailedScreen.Title`)} ${failedProducts.join(', ')}`
        : t(`${TEXTS}.SuccessScreen.Title`),
      variant: isIncomplete ? 'error' : 'default',
      tracking: { topic: 'ingredients added after the screen was left' },
    });
  }

  async function send(chosen: Chosen, items: Item[]) {
    const answer = await handleCreateOrUpdateListItems(
      { listId, items: items.map(toInput) },
      { retryAction: () => void send(chosen, items) },
    );
    const failed = getFailedIngredients(items, answer);
    if (answer) {
      rememberRecipe();
      trackIngredientsOnList(list.shoppingListType, { listId, chosen, answer, failed });
    }
    // A second try begins where the first has led to.
    if (!isLeft.current || UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.name === SOME_FAILED)
      showResult(failed, failed.length === items.length);
    else if (answer) tellResult(failed);
  }

  return {
    isAddingProductizedShoppingListProducts: isCreatingOrUpdateListItems,
    // Each press makes new items, and the list would take all of them.
    handleAddProductizedShoppingListProducts: useOneAtATime((chosen: Chosen) =>
      send(chosen, toItems(chosen)),
    ),
  };
}

const TEXTS = 'Recipe.Detail.Tabs.Ingredients.AddToList';
const SOME_FAILED = 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SOME_FAILED_SCREEN';

type Item = ReturnType<typeof generateTemporaryShoppingListItem>;

const toInput = ({ id, description, createdAt, completedAt, product }: Item) => {
  const { technicalArticleNumber, quantity, unitCode } = product;
  return {
    id,
    description,
    createdAt,
    completedAt,
    product: { technicalArticleNumber, quantity, unitCode },
  };
};

const toItems = (chosen: Chosen) =>
  Object.entries(chosen)
    .filter(([, { quantity }]) => quantity > 0)
    .map(([ingredient, selected]) => generateTemporaryShoppingListItem(ingredient, selected));

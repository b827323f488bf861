/*
 * Offers up to ten store products for one ingredient and sends the chosen proposal back to the
 * steps of the list. The tile of the product already chosen gets the temporary item from the
 * route. The other actions of the tile do nothing here, as a swap is the only change this screen
 * makes. The state of the request goes straight to the list of alternatives.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { noop } from '@/app/helpers/functions';
import { DKMProductTile } from '@/features/lists';
import { AlternativesList } from '@/features/products';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import type { StoreProposal } from '../productize/productizedIngredients';
import { useRecipesProductizeShoppingListIngredients } from '../productize/useRecipesProductizeShoppingListIngredients';

type Route = RouteProp<RouteParameters, 'INGREDIENTS_TO_SHOPPING_LIST_PRODUCT_SWAP_SCREEN'>;

/** Another product for an ingredient. */
export function IngredientsToShoppingListProductSwapScreen() {
  const navigation = useNavigation();
  // The rest holds the type and id of the list, which go back with the swap.
  const { ingredientName, productInDkmList, ...list } = useRoute<Route>().params;
  const { shoppingListType, shoppingListId } = list;
  // The ingredient array is memoized to keep its identity between renders. The rest of the answer,
  // including refetch, is passed on below.
  const { productizedIngredients, ...answer } = useRecipesProductizeShoppingListIngredients({
    ingredients: useMemo(() => [ingredientName], [ingredientName]),
    shoppingListType,
    articleLimit: 10,
  });
  useNavTitle(`"${ingredientName}"`);

  // Rebuilt when the route values change, as the swap sends them along. With pop and merge the
  // customer lands on the steps screen already in the stack, with its other params kept.
  const renderProduct = useCallback(
    (proposal: StoreProposal) => {
      // Compared by article number, since the route carries a list item and not a proposal. If the
      // ingredient was left out there is no item, and no proposal with a number matches.
      const isChosen = getId(proposal) === productInDkmList?.product?.technicalArticleNumber;
      return (
        <DKMProductTile
          product={proposal.product}
          productInDkmList={isChosen ? productInDkmList : undefined}
          showAvailabilityChannels={shoppingListType === 'transversal'}
          isPromotionClickable={false}
          showCombineText={false}
          onCreate={noop}
          onUpdate={noop}
          onDelete={noop}
          onSwapButtonPress={() =>
            navigation.navigate(
              'INGREDIENTS_TO_SHOPPING_LIST_STEPS_SCREEN',
              {
                shoppingListType,
                shoppingListId,
                swappedIngredientName: ingredientName,
                // A new one each time: what was left out since can be chosen again.
                swappedProduct: { ...proposal },
              },
              { merge: true, pop: true },
            )
          }
        />
      );
    },
    [ingredientName, navigation, productInDkmList, shoppingListId, shoppingListType],
  );
  // The answer is spread first, so the props named after it win.
  return (
    <AlternativesList
      {...answer}
      onRetry={answer.refetch}
      products={productizedIngredients[0]?.products ?? NONE}
      renderProduct={renderProduct}
      getId={getId}
    />
  );
}

/**
 * One shared array, so that an answer without products doesn't hand the list a new value on each
 * render. It is read only while rendering, by which time the module has been loaded in full.
 */
const NONE: StoreProposal[] = [];
/**
 * Used both as the identity of a tile and for finding the chosen one, so the two can't drift
 * apart.
 */
const getId = ({ product }: StoreProposal) => product.technicalArticleNumber;

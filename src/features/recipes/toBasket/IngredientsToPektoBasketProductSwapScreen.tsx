/*
 * Offers up to ten products for one ingredient and sends the chosen one back to the steps. The
 * proposals are turned into list products for display, but the proposal itself is what returns, as
 * the order also needs its unit. Nothing is ordered or stored here.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { PektoAlternativesList } from '@/features/ecommerce/storefront';
import { PektoYeltoBasicProduct } from '@/features/products';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useRecipesProductizePektoIngredients } from '../productize/useRecipesProductizePektoIngredients';

type Route = RouteProp<RouteParameters, 'INGREDIENTS_TO_PEKTO_BASKET_PRODUCT_SWAP_SCREEN'>;

/** Another product for an ingredient. */
export function IngredientsToPektoBasketProductSwapScreen() {
  const navigation = useNavigation();
  const { ingredientName, productInBasket } = useRoute<Route>().params;
  // The array is memoized, as a new one on each render would look like a new question to anything
  // that compares it by identity.
  const { productizedIngredients, isLoading, isError, refetch } =
    useRecipesProductizePektoIngredients({
      ingredients: useMemo(() => [ingredientName], [ingredientName]),
      articleLimit: 10,
    });
  useNavTitle(`"${ingredientName}"`);

  // One ingredient was asked for, so its proposals are in the first entry. Without an answer this
  // is undefined and the list is empty.
  const proposals = productizedIngredients[0]?.products;
  const products = useMemo(
    () => (proposals ?? []).map(({ product }) => PektoYeltoBasicProduct.fromListView(product)),
    [proposals],
  );
  return (
    <PektoAlternativesList
      products={products}
      chosen={productInBasket && { [productInBasket.productId]: productInBasket }}
      isLoading={isLoading}
      isError={isError}
      onRetry={refetch}
      onSwap={({ id }) => {
        // The list returns its own kind of product, so the proposal is found again by id. This
        // relies on both having the same id.
        const swappedProduct = proposals?.find(({ product }) => product.id === id);
        // With pop the customer returns to the steps screen already in the stack, and merge keeps
        // its other params, such as the ingredients.
        if (swappedProduct)
          navigation.navigate(
            'INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN',
            // A new one each time: what was left out since can be chosen again.
            { swappedIngredientName: ingredientName, swappedProduct: { ...swappedProduct } },
            { merge: true, pop: true },
          );
      }}
    />
  );
}

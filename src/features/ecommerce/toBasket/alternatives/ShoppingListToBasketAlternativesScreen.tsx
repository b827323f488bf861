import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { PektoAlternativesList } from '@/features/ecommerce/storefront';
import type { YeltoBasicProduct } from '@/features/products';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useProductAlternatives } from './useProductAlternatives';

type Route = RouteProp<RouteParameters, 'SHOPPING_LIST_TO_BASKET_ALTERNATIVES_SCREEN'>;

/** Something else for what the shop can't supply, of a list or of a past order. */
export function ShoppingListToBasketAlternativesScreen() {
  const navigation = useNavigation();
  const { productName, productId, shopName, isReorder, chosen } = useRoute<Route>().params;
  const { products, isLoading, isError, refetch } = useProductAlternatives({
    productName,
    productId,
    shopName,
  });
  useNavTitle(`"${productName}"`);

  // The screen that asked puts the product in its place.
  const swap = (swappedProduct: YeltoBasicProduct) => {
    const back = { merge: true, pop: true };
    if (isReorder && productId)
      navigation.navigate(
        'MODAL_PEKTO_REORDER_SCREEN',
        { swappedProduct, previousProductId: productId },
        back,
      );
    else
      navigation.navigate(
        'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN',
        { swappedProduct, swappedUnavailableItemDescription: productName },
        back,
      );
  };
  return (
    <PektoAlternativesList
      products={products}
      chosen={chosen}
      onSwap={swap}
      isLoading={isLoading}
      isError={isError}
      onRetry={refetch}
    />
  );
}

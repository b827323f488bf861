/*
 * Lists the basket's sold-out products before checkout, each of which can be deleted or swapped on
 * its own, and deletes all that remain on confirmation. The lines are looked up in the current
 * basket, so one that leaves it also leaves this list and isn't part of the later batch. Only
 * after the batch has succeeded does control move on, to the checkout steps or, for an order that
 * is being amended, out of this screen.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import {
  PektoBasketUnavailableProductTile,
  usePektoBasketContextIsAmendingOrder,
} from '@/features/ecommerce/basket';
import { usePektoBasketActions } from '@/features/ecommerce/toBasket';
import { PektoYeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { UnavailableProductsFrame } from './UnavailableProductsFrame';
import { useLinesOfBasket } from './useLinesOfBasket';

type Route = RouteProp<RouteParameters, 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN'>;

/**
 * This screen only takes the delete handlers from usePektoBasketActions, so it has nothing to do
 * when adding fails.
 */
const ignore = () => {};

/** Before the checkout: what is sold out is swapped, or it goes. */
export function PektoUnavailableProductsForBasketScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const showOutcome = useShowOutcome();
  const lines = useLinesOfBasket('productId', useRoute<Route>().params.productIds);
  const { handleBatchDeleteItemsFromBasket, handleDeleteItemFromBasket } = usePektoBasketActions({
    onErrorAddToBasket: ignore,
  });
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const [isDeleting, setIsDeleting] = useState(false);

  // Deletes first and navigates after, since the next step should start from a basket without
  // these products. A failed deletion returns early and keeps the customer here, while the finally
  // block still runs and frees the button. On success, replace puts the checkout in this screen's
  // place, so going back from it doesn't lead to a list that has been emptied.
  const goOn = async () => {
    setIsDeleting(true);
    try {
      await handleBatchDeleteItemsFromBasket({ productsInBasket: lines });
    } catch {
      // The customer has been told, and sees what is left.
      return;
    } finally {
      setIsDeleting(false);
    }
    // An order that is being changed is sent from the basket, which knows its details. The steps would begin new ones.
    if (isAmendingOrder) leaveScreen();
    else
      showOutcome(() =>
        navigation.dispatch(
          StackActions.replace('MODAL_NAVIGATOR', {
            screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
            params: { screen: 'PEKTO_CHECKOUT_STEPS_SCREEN' },
          }),
        ),
      );
  };
  return (
    <UnavailableProductsFrame
      title={t('pekto:Checkout.UnavailableProducts.PayAttention.Title')}
      message={t('pekto:Checkout.UnavailableProducts.PayAttention.Body')}
      lines={lines}
      renderLine={(line, productPosition) => {
        // The tile wants a product, while deleting and swapping also need the basket line it was
        // made from, so both are kept at hand.
        const product = PektoYeltoBasicProduct.fromBasket(line);
        return (
          <PektoBasketUnavailableProductTile
            product={product}
            onDeleteProductFromBasket={() =>
              handleDeleteItemFromBasket({
                productInBasket: line,
                tracking: {
                  cartMethod: 'click: trashcan',
                  productPosition,
                  productList: 'unavailable products for checkout',
                },
              })
            }
            onSwapButtonPressed={() =>
              navigation.navigate('PEKTO_PRODUCT_SWAP_SCREEN', { product, productInBasket: line })
            }
          />
        );
      }}
      confirm={{
        title: t('pekto:Checkout.UnavailableProducts.ConfirmButton'),
        testID: 'changeHandoverPointButton',
        isLoading: isDeleting,
        // The handler must return nothing, so the promise is dropped with void; a failed deletion
        // is already caught inside goOn.
        onPress: () => void goOn(),
      }}
      cancelTitle={t('pekto:Checkout.UnavailableProducts.CancelButton')}
    />
  );
}

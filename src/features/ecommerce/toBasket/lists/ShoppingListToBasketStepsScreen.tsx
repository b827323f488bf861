/*
 * Leads a shopping list through the choice of an order and a window to a last check, and then
 * starts the conversion. Both choices are kept state, and the map of steps is built from them. The
 * verify step hands over its entries, which go to `handleItemsToBasketConversion` together with
 * the choices. Once the products are in, `onAdded` updates the list, and after that
 * `useShowResult` leaves for the confirmation or the basket. A refusal over the order limit keeps
 * the customer here and returns to the verify step as `orderLimitInfo`.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { PektoShopName } from '@/api/schema/enums';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { PektoOnboardedGuard } from '@/features/ecommerce/orders';
import { usePutItems } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import type { Step } from '@/ui/steps/HorizontalStepper';
import type { ConversionResult, HandoverWindowChoice, OrderMethod } from '../conversion/conversion';
import { useConversionRefusals } from '../conversion/useConversionRefusals';
import { useItemsToBasketConversion } from '../conversion/useItemsToBasketConversion';
import { chooseBasketSteps } from '../steps/chooseBasketSteps';
import { ItemsToBasketSteps } from '../steps/ItemsToBasketSteps';
import type { OrderableListItem } from './convertedList';
import { mapToUpdateListItem } from './mapToUpdateListItem';
import { ShoppingListToBasketVerifyStep } from './ShoppingListToBasketVerifyStep';
import { useShoppingListInfo } from './useShoppingListInfo';

/** Orders what stands on a shopping list. */
export function ShoppingListToBasketStepsScreen() {
  const navigation = useNavigation();
  return (
    <PektoOnboardedGuard onClose={navigation.goBack}>
      <ShoppingListToBasketSteps />
    </PektoOnboardedGuard>
  );
}

function ShoppingListToBasketSteps() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN'>>();
  const { listId, isDkmList } = useShoppingListInfo(params?.listId);
  // The same value goes into the lookup of the products and into the request, so that they are
  // ordered from the catalogue they were found in. An ordinary list has no shop of its own.
  const shopName = isDkmList ? PektoShopName.Reduz : undefined;
  useNavTitle(
    params?.listName
      ? t('pekto:ShoppingListToBasket.ScreenTitle', { listName: params.listName })
      : t('pekto:DkmListToBasket.ScreenTitle'),
  );

  // The request has to carry this very object: `runs` finds a run by the identity of its order
  // method, and a copy with equal contents would count as another choice.
  const [orderMethod, setOrderMethod] = useKeptState<OrderMethod | null>('orderMethod', null);
  const [handoverWindow, setHandoverWindow] = useKeptState<HandoverWindowChoice | null>(
    'handoverWindow',
    null,
  );
  const { orderLimitInfo, handleRefusal } = useConversionRefusals();
  const putItems = usePutItems();
  const { handleItemsToBasketConversion, isLoading } = useItemsToBasketConversion({
    onAdded({ processedProducts, productList }) {
      // Each entry came from this screen, with its list item.
      const sentItems = productList as readonly OrderableListItem[];
      // This also runs when reserving the window or closing the order fails afterwards, because
      // `convertItems` returns a result as soon as the products are in.
      putItems({ listId, items: mapToUpdateListItem(processedProducts, sentItems) });
    },
    onConversionSuccess: useShowResult(),
    onConversionError: handleRefusal,
  });

  // A map keeps the order of insertion, so verifying comes after the steps of `chooseBasketSteps`.
  // `renderStep` closes over the choices and the loading state; each value it reads has to be
  // among the dependencies, or a confirmation could send an earlier choice.
  const steps = useMemo(
    () =>
      new Map<string, Step>([
        ...chooseBasketSteps({
          t,
          information: t(
            isDkmList
              ? 'pekto:DkmListToBasket.Steps.OrderMethod.InfoText.Subtitle'
              : 'pekto:ShoppingListToBasket.Steps.OrderMethod.InfoText.Subtitle',
          ),
          setOrderMethod,
          setHandoverWindow,
        }),
        [
          'verify-dkm',
          {
            title: t('pekto:DkmListToBasket.Steps.Summary.Title'),
            renderStep: () => (
              <ShoppingListToBasketVerifyStep
                listId={listId}
                isDkmList={isDkmList}
                shopName={shopName}
                isPerformingConversion={isLoading}
                orderLimitInfo={orderLimitInfo}
                onConfirmConversion={(productList) => {
                  // Without an order method there is nowhere to put the products, so confirming
                  // does nothing.
                  if (!orderMethod) return;
                  const isAmending = orderMethod.method === 'amendable-order';
                  // `handoverWindow` may be null, and then nothing is reserved. For a reopened
                  // order it isn't looked at, since `convertItems` returns before that step.
                  handleItemsToBasketConversion({
                    orderMethod,
                    handoverWindow,
                    productList,
                    shopName,
                    trackingList: isAmending ? 'list export order amend' : 'list export',
                  });
                }}
              />
            ),
          },
        ],
      ]),
    [
      handleItemsToBasketConversion,
      handoverWindow,
      isDkmList,
      isLoading,
      listId,
      orderLimitInfo,
      orderMethod,
      setHandoverWindow,
      setOrderMethod,
      shopName,
      t,
    ],
  );
  return (
    <ItemsToBasketSteps
      steps={steps}
      orderMethod={orderMethod}
      onChangeOrderMethod={setOrderMethod}
    />
  );
}

/** Leads to where the products are now. */
function useShowResult() {
  const { t } = useTranslation();
  const navigation = useNavigation();

  return (result: ConversionResult) => {
    // The order method is that of the result, which can differ from the choice: when a reopened
    // order can't be closed, it has become `existing-basket`, and the customer is led to the
    // basket instead of a confirmation.
    const { orderMethod, unprocessedProducts, failure } = result;
    // One product left over is enough: with 10 sent and 9 put in, the toast is the one for a
    // failure.
    const isErrorToast = unprocessedProducts.length > 0;
    const toastMessage = t(
      isErrorToast
        ? 'errors:Shops.Pekto.Basket.BulkAddToBasketFailed'
        : 'pekto:Global.ToastSuccessMessage.ProductsAddedToBasket',
    );
    // `run` tells about a later failure itself, right after this, so the basket gets no toast text
    // then. `initial: false` keeps the first screen of each navigator beneath the opened one, for
    // going back.
    if (orderMethod.method === 'amendable-order')
      // Nobody comes back to what has been ordered.
      navigation.dispatch(
        StackActions.replace('PEKTO_CHECKOUT_CONFIRMATION_SCREEN', {
          amendableUntil: result.amendableUntil,
          orderHandoverPoint: result.handoverPoint,
          orderDeliveryAddress: result.deliveryAddress,
          orderId: orderMethod.orderId,
          totalPrice: formatPriceAmount({ amount: result.totalPrice ?? 0 }),
          isErrorToast,
          toastMessage,
        } satisfies RouteParameters['PEKTO_CHECKOUT_CONFIRMATION_SCREEN']),
      );
    else
      navigation.navigate('SHOPS_NAVIGATOR', {
        screen: 'PEKTO_NAVIGATOR',
        initial: false,
        params: {
          screen: 'PEKTO_BASKET_SCREEN',
          initial: false,
          params: { isErrorToast, toastMessage: failure ? undefined : toastMessage },
        },
      });
  };
}

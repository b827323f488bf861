import { useCallback, useRef } from 'react';
import { useStore } from '@/app/store/useStore';
import { getShownContext, isHomeDeliveryService } from '@/features/ecommerce/basket';
import {
  handlePektoAmendOrderInteractionAnalytics,
  usePektoAmendOrder,
} from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useToast } from '@/ui/toasts/useToast';
import { SelectBasketOrAmendBottomSheet } from '../components/SelectBasketOrAmendBottomSheet';
import { useAddProductToast } from './useAddProductToast';

type Request = {
  amendableOrderId: string;
  /** Puts the product into whatever is chosen. Of the reopened order the customer has been told already. */
  onAddProduct: (into: 'basket' | 'reservation') => void;
};

/** Asks once per checkout whether a first product begins a new basket or joins the open order. */
export function usePektoBasketOrAmendBottomSheet() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { getWayToBasket } = useAddProductToast();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const isSelectBasketOrAmendShown = useStore((state) => state.isSelectBasketOrAmendShown);
  const setIsShown = useStore((state) => state.setIsSelectBasketOrAmendShown);
  // The order reopens while the list that was pressed in has long been drawn anew.
  const addLater = useRef<Request['onAddProduct']>(undefined);

  const { amendOrder, isRequestingAmendOrder } = usePektoAmendOrder({
    errorMessage: t('errors:Shops.Pekto.ProductList.AmendOrder.RequestFailed'),
    onSuccessCallback: () => {
      const isHomeDelivery = isHomeDeliveryService(getShownContext()?.handoverPoint?.serviceType);
      showToast({
        text: t(
          isHomeDelivery
            ? 'pekto:ProductList.SelectBasketOrAmend.HomeDelivery.AmendSuccess'
            : 'pekto:ProductList.SelectBasketOrAmend.AmendSuccess',
        ),
        ...getWayToBasket(),
        tracking: { topic: 'Amending order after first add to basket' },
      });
      addLater.current?.('reservation');
    },
    // The next press would begin a new basket without a question.
    onFailure: () => setIsShown(false),
  });

  const showSelectBasketOrAmendBottomSheet = useCallback(
    ({ amendableOrderId, onAddProduct }: Request) => {
      addLater.current = onAddProduct;
      const choose = (action: () => void) => {
        setIsShown(true);
        closeBottomSheet();
        action();
      };
      showBottomSheet({
        component: (
          <SelectBasketOrAmendBottomSheet
            amendableOrderId={amendableOrderId}
            onAddToBasket={() => choose(() => onAddProduct('basket'))}
            onAddToReservation={(buttonCopy) =>
              choose(() => {
                amendOrder(amendableOrderId);
                handlePektoAmendOrderInteractionAnalytics({ buttonCopy });
              })
            }
          />
        ),
        props: { draggable: false },
      });
    },
    [amendOrder, closeBottomSheet, setIsShown, showBottomSheet],
  );

  const resetIsBasketOrAmendShown = useCallback(() => setIsShown(false), [setIsShown]);
  return {
    showSelectBasketOrAmendBottomSheet,
    isSelectBasketOrAmendShown,
    isRequestingAmendOrder,
    resetIsBasketOrAmendShown,
    closeBottomSheet,
  };
}

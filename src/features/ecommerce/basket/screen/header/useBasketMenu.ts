/*
 * Builds the bottom sheet menu of the basket and the two alerts that stand before its destructive
 * choices. The hook returns a function; calling it puts the items together, order history first,
 * then emptying the basket or, for an order being amended, cancelling it, with editing added for
 * home delivery. Emptying and cancelling don't happen on the menu press: that shows an alert,
 * whose destructive button runs the real action. The cancel path reports its steps to analytics
 * itself, while the empty path gives the alert a tracking topic.
 */
import { useNavigation } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import {
  handlePektoReservationPopupsAnalytics,
  PektoReservationPopupActions as Action,
  PektoReservationPopupNames,
} from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { usePektoEmptyBasketV2 } from '../../changes/usePektoEmptyBasketV2';

type BasketMenu = {
  /**
   * When false, the item that empties the basket stays in the menu but is disabled.
   */
  hasBasketItems: boolean;
  isAmendingOrder: boolean;
  isHomeDelivery: boolean;
  /**
   * Runs once the alert is confirmed, not when the menu item is pressed.
   */
  cancelOrder: () => void;
};

/** Gives what opens the menu of the basket. */
export function useBasketMenu({
  hasBasketItems,
  isAmendingOrder,
  isHomeDelivery,
  cancelOrder,
}: BasketMenu) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const askToEmpty = useAskToEmpty();
  const askToCancel = useAskToCancel(isHomeDelivery, cancelOrder);

  const leaveFor = (
    route: 'PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN' | 'PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN',
  ) => {
    // The sheet is closed before navigating, so that it isn't left open over the next screen.
    closeBottomSheet();
    navigation.navigate(route);
  };
  // A new function on every render, holding the values of that render. A caller that needs a
  // steady identity has to wrap it.
  return () => {
    const orderHistory = {
      title: t('pekto:Basket.Actions.OrderHistory'),
      icon: 'FunctionalHistory' as const,
      onPress: () => leaveFor('PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN'),
    };
    const empty = {
      title: t('pekto:Basket.Actions.Empty'),
      icon: 'FunctionalTrash' as const,
      testID: makeTestID('bottomSheetMenuEmptyBasket'),
      destructive: true,
      disabled: !hasBasketItems,
      onPress: askToEmpty,
    };
    const editDetails = {
      title: t('pekto:Basket.Amendable.AmendHomeDelivery.Title'),
      icon: 'FunctionalCartEdit' as const,
      testID: makeTestID('bottomSheetMenuEditOrder'),
      onPress: () => leaveFor('PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN'),
    };
    // Its title is the same text as the confirming button of the alert it opens, since both come
    // from getCancelTexts.
    const cancel = {
      title: t(getCancelTexts(isHomeDelivery).confirm),
      icon: 'FunctionalTrash' as const,
      testID: makeTestID('bottomSheetMenuCancelOrder'),
      destructive: true,
      onPress: askToCancel,
    };
    // Editing the details is offered for home delivery; an order that is picked up gets the cancel
    // item alone.
    const amending = isHomeDelivery ? [editDetails, cancel] : [cancel];
    showBottomSheet({
      menuItems: [orderHistory, ...(isAmendingOrder ? amending : [empty])],
      props: { draggable: false },
    });
  };
}

function useAskToEmpty() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { handleEmptyBasket } = usePektoEmptyBasketV2();
  return () =>
    showAlert({
      title: t('pekto:Basket.Alerts.AlertTitle.Empty'),
      description: t('pekto:Basket.Alerts.AlertBodyCopy.Empty'),
      buttons: [
        {
          text: t('pekto:Basket.Alerts.AlertPrimaryButton.Empty'),
          style: 'destructive',
          // The promise is dropped with void: the alert doesn't wait for the basket to be emptied.
          onPress: () => void handleEmptyBasket(),
        },
        { text: t('pekto:Basket.Alerts.AlertSecondaryButton.Empty'), style: 'cancel' },
      ],
      tracking: { topic: 'empty basket' },
    });
}

/**
 * Both sets have the same four keys, so callers needn't branch again. The const assertions keep
 * the translation keys as literal types instead of plain strings.
 */
const getCancelTexts = (isHomeDelivery: boolean) =>
  isHomeDelivery
    ? ({
        title: 'pekto:Checkout.Confirmation.CancelOrder.HomeDelivery.AlertTitle',
        body: 'pekto:Checkout.Confirmation.CancelOrder.HomeDelivery.AlertBody',
        confirm: 'pekto:Checkout.Confirmation.CancelOrder.HomeDelivery.PrimaryButton',
        keep: 'pekto:Checkout.Confirmation.CancelOrder.HomeDelivery.TertiaryButton',
      } as const)
    : ({
        title: 'pekto:Checkout.Confirmation.CancelOrder.AlertTitle',
        body: 'pekto:Checkout.Confirmation.CancelOrder.AlertBody',
        confirm: 'pekto:Checkout.Confirmation.CancelOrder.PrimaryButton',
        keep: 'pekto:Checkout.Confirmation.CancelOrder.TertiaryButton',
      } as const);

/**
 * Fixes the popup name, so that the reports of this alert belong together. The button copy is left
 * out where no button was pressed: on showing and on a press beside the alert.
 */
const track = (popupAction: (typeof Action)[keyof typeof Action], buttonCopy?: string) =>
  handlePektoReservationPopupsAnalytics({
    popupAction,
    popupName: PektoReservationPopupNames.CancelOrder,
    buttonCopy,
  });

function useAskToCancel(isHomeDelivery: boolean, cancelOrder: () => void) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const texts = getCancelTexts(isHomeDelivery);
  return () => {
    // Translated once, so that the button and its analytics report carry the very same words.
    const confirm = t(texts.confirm);
    const keep = t(texts.keep);
    track(Action.ShowPopup);
    showAlert({
      icon: 'error',
      title: t(texts.title),
      description: t(texts.body),
      buttons: [
        {
          text: confirm,
          style: 'destructive',
          // The press is reported before the order is cancelled, so the report doesn't depend on
          // how cancelling goes.
          onPress() {
            track(Action.ConfirmButtonClicked, confirm);
            cancelOrder();
          },
        },
        { text: keep, style: 'cancel', onPress: () => track(Action.CancelButtonClicked, keep) },
      ],
      // Closing by the overlay leaves the order alone, as the keep button does, but is reported as
      // an action of its own.
      onOverlayPress: () => track(Action.OverlayClosePopup),
    });
  };
}

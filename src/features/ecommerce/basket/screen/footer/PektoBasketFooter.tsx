/*
 * Shows the basket's total in a bottom bar, with the button that orders it and a press on the
 * total that opens the price summary. Whether an order is being amended decides the deadline, the
 * title, the icon, the checkout that runs and the busy flag that disables the button. The bar's
 * measured height is kept in state and used to place toasts above it.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useState } from 'react';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import {
  useCheckoutAmendableOrder,
  useCheckoutNewOrder,
  usePektoOrderCheckoutDeadline,
} from '@/features/ecommerce/orders';
import type { YeltoBasicProduct } from '@/features/products';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomBar } from '@/ui/bars/BottomBar';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';
import { useToastOffset } from '@/ui/toasts/useToastOffset';
import { useShowPriceSummary } from '../../components/prices/useShowPriceSummary';
import type { PektoBasket } from '../../domain/basketLine';
import { isHomeDeliveryService } from '../../domain/isHomeDeliveryService';
import type { usePektoBasketData } from '../usePektoBasketData';

type PektoBasketFooterProps = {
  /**
   * Never null here: the screen renders the footer only once data and basket are both there.
   */
  data: NonNullable<ReturnType<typeof usePektoBasketData>>;
  pektoBasket: PektoBasket;
  isLoadingBasket: boolean;
  /**
   * Undefined when the basket has no section of that type.
   */
  unavailableItems: readonly YeltoBasicProduct[] | undefined;
  orderLimitExceededMessage: string | null | undefined;
};

/** What the basket comes to, and the way to order it. */
export const PektoBasketFooter = memo(function PektoBasketFooter({
  data,
  pektoBasket,
  isLoadingBasket,
  unavailableItems,
  orderLimitExceededMessage,
}: PektoBasketFooterProps) {
  const { t } = useTranslation();
  const { amendableUntil, orderableUntil, handoverPoint } = data;
  const isAmendingOrder = Boolean(data.isAmendingOrder);
  const { orderId, totalPrice, totalPriceWithoutDiscounts } = pektoBasket;
  // Both checkout hooks get the same input and are called on each render, since hooks can't be
  // called conditionally. The press handler then picks one of the two.
  const basket = {
    totalPriceWithoutDiscounts,
    handoverPoint,
    minimumOrderValue: data.minimumOrderValue,
    unavailableItems,
    orderLimitExceededMessage,
  };
  const { handleCheckoutNewOrder, isCheckingNewOrder } = useCheckoutNewOrder(basket);
  const { handleCheckoutAmendableOrder, isCheckingOutAmendableOrder } =
    useCheckoutAmendableOrder(basket);
  // An amended order counts down to amendableUntil, a new one to orderableUntil.
  const { minutesUntilOrderDeadline, showOrderDeadlineCountdown } = usePektoOrderCheckoutDeadline({
    deadline: isAmendingOrder ? amendableUntil : orderableUntil,
    isAmendingOrder,
    handoverPoint,
    orderId,
  });
  const showPriceSummary = useShowPriceSummary();
  // The footer can stay mounted beneath another screen, so its toast offset is applied only while
  // this screen has the focus.
  const isFocused = useIsFocused();
  const belowTheBar = useToastOffset();
  // Stays 0 until the bar has been laid out. With an offset of 20 and a bar of 96, toasts are then
  // placed at 116.
  const [height, setHeight] = useState(0);

  // A missing total is shown as a price of 0.
  return (
    <>
      {isFocused && <ToastDefaults offset={belowTheBar + height} />}
      <BottomBar
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        headerCopy={`${formatPriceAmount({ amount: totalPrice ?? 0 })}*`}
        subtitle={
          showOrderDeadlineCountdown
            ? t('pekto:Basket.Footer.OrderCountdown', { minutes: minutesUntilOrderDeadline })
            : undefined
        }
        pressableIcon
        onHeaderPress={() => showPriceSummary(pektoBasket)}
        isLoading={isLoadingBasket}
        buttonTitle={t(
          getTitle(isAmendingOrder, isHomeDeliveryService(handoverPoint?.serviceType)),
        )}
        buttonIcon={isAmendingOrder ? 'FunctionalCheck' : 'FunctionalCartCheckout'}
        onButtonPress={() =>
          void (isAmendingOrder ? handleCheckoutAmendableOrder() : handleCheckoutNewOrder())
        }
        isButtonDisabled={isAmendingOrder ? isCheckingOutAmendableOrder : isCheckingNewOrder}
        testID={makeTestID('confirmButton')}
      />
    </>
  );
});

/**
 * Amending goes first: an amended order for home delivery gets the amendment title, not the home
 * delivery one.
 */
function getTitle(isAmendingOrder: boolean, isHomeDelivery: boolean): TextKey {
  if (isAmendingOrder) return 'pekto:Basket.Amendable.Footer.PrimaryButton';
  return isHomeDelivery
    ? 'pekto:Basket.Footer.HomeDelivery.PrimaryButton'
    : 'pekto:Basket.Footer.PrimaryButton';
}

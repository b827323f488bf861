import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { usePektoBasket, useShowPriceSummary } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomBar } from '@/ui/bars/BottomBar';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';
import { useToastOffset } from '@/ui/toasts/useToastOffset';
import { useShowOrderLimitExceededBottomSheet } from '../sheets/useShowOrderLimitExceededBottomSheet';

/** What the basket comes to by now, and the way to the next step. */
export function PektoCheckoutStepFooter({ onPressNextStep }: { onPressNextStep: () => void }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  const belowTheBar = useToastOffset();
  const showPriceSummary = useShowPriceSummary();
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const { pektoBasket, isLoading, isRefetching, orderLimitExceededMessage } = usePektoBasket();
  if (!pektoBasket) return null;

  return (
    <>
      {isFocused && <ToastDefaults offset={belowTheBar + height} />}
      <BottomBar
        headerCopy={`${formatPriceAmount({ amount: pektoBasket.totalPrice ?? 0 })}*`}
        pressableIcon
        onHeaderPress={() => showPriceSummary(pektoBasket)}
        isLoading={isLoading || isRefetching}
        // New prices hold nobody up: a button that went out under the finger would lose the press.
        isButtonDisabled={isLoading}
        buttonTitle={t('pekto:Checkout.Footer.PrimaryButton')}
        onButtonPress={() =>
          orderLimitExceededMessage
            ? showOrderLimitExceededBottomSheet(orderLimitExceededMessage)
            : onPressNextStep()
        }
        testID={makeTestID('continueButton')}
        needsBottomSpacing
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      />
    </>
  );
}

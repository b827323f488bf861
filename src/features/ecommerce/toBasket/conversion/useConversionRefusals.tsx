import { useState } from 'react';
import {
  getOrderLimitExceededInfo,
  isCartMaxQuantityExceededError,
  isOrderLimitExceededError,
} from '@/features/ecommerce/basket';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { ItemsToBasketMaxQuantityBottomSheet } from './ItemsToBasketMaxQuantityBottomSheet';

/** Too heavy or too large: the server's words, and the articles that it is about. */
export type OrderLimitInfo = ReturnType<typeof getOrderLimitExceededInfo>;

/** The refusals that the customer can do something about on the screen where they happen. */
export function useConversionRefusals() {
  const [orderLimitInfo, setOrderLimitInfo] = useState<OrderLimitInfo>();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();

  const handleRefusal = (error: unknown): boolean => {
    if (isOrderLimitExceededError(error)) {
      setOrderLimitInfo(getOrderLimitExceededInfo(error));
      return true;
    }
    setOrderLimitInfo(undefined);
    if (!isCartMaxQuantityExceededError(error)) return false;
    showBottomSheet({
      component: <ItemsToBasketMaxQuantityBottomSheet onClose={closeBottomSheet} />,
      props: {
        onBackButtonPress() {
          closeBottomSheet();
          return true;
        },
      },
    });
    return true;
  };
  return { orderLimitInfo, handleRefusal };
}

export const isOverOrderLimit = (
  info: OrderLimitInfo | undefined,
  technicalArticleNumber: string | number | null | undefined,
) =>
  Boolean(technicalArticleNumber) &&
  Boolean(info?.technicalArticleIds?.includes(String(technicalArticleNumber)));

import { useCallback } from 'react';
import { getFirstErrorExtensions, isClientError } from '@/app/server/clientError';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { type LineUpdate, updateLine } from '../changes/updateLine';
import { isOrderLimitExceededError } from '../domain/orderLimits';
import { useSetBasketError } from './useSetBasketError';
import { useShowOrderLimitExceededToast } from './useShowOrderLimitExceededToast';

const isPriceIncrease = (error: unknown) =>
  isClientError(error) && error.response.errors?.[0]?.message === 'PRICE_INCREASE';

/** Says why a line couldn't be changed. Where only the price is in the way, the customer decides. */
export function usePektoErrorUpdatingProductAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const setUserError = useSetBasketError();
  const showOrderLimitExceededToast = useShowOrderLimitExceededToast();
  const { errorForeground } = useThemedStyles().theme.colors;

  const setUpdateBasketUserError = useCallback(
    (error: unknown) =>
      setUserError({
        error,
        message: t('errors:Shops.Pekto.Basket.UpdateBasketFailed'),
        tracking: { topic: 'something went wrong while updating a product from the basket' },
      }),
    [setUserError, t],
  );

  const acceptNewPrice = useCallback(
    (update: LineUpdate) => {
      const { answer } = updateLine({
        ...update,
        shouldCheckPrinceIncrease: false,
        isSilent: true,
        tracking: undefined,
      });
      answer.then((reply) => {
        if (reply?.updated?.orderLimit?.hasExceeded) showOrderLimitExceededToast();
      }, setUpdateBasketUserError);
    },
    [setUpdateBasketUserError, showOrderLimitExceededToast],
  );

  const showErrorUpdatingProductAlert = useCallback(
    (error: unknown, update: LineUpdate) => {
      if (isOrderLimitExceededError(error)) {
        showOrderLimitExceededToast();
        return;
      }
      if (!isPriceIncrease(error)) {
        setUpdateBasketUserError(error);
        return;
      }
      const newPrice = getFirstErrorExtensions(error)?.newPrice as number | undefined;
      showAlert({
        title: t('errors:Shops.Pekto.Basket.UpdateFromBasketAlert.PriceChange.Title'),
        description: t('errors:Shops.Pekto.Basket.UpdateFromBasketAlert.PriceChange.Body', {
          newPrice: formatPriceAmount({ amount: newPrice ?? 0 }),
        }),
        icon: 'FunctionalWarningCircle',
        iconColor: errorForeground,
        buttons: [
          {
            text: t('errors:Shops.Pekto.Basket.UpdateFromBasketAlert.PriceChange.PrimaryButton'),
            style: 'primary',
            onPress: () => acceptNewPrice(update),
          },
          {
            text: t('errors:Shops.Pekto.Basket.UpdateFromBasketAlert.SecondaryButton'),
            style: 'cancel',
          },
        ],
        tracking: { topic: 'Update product error: price increase' },
      });
    },
    [
      acceptNewPrice,
      errorForeground,
      setUpdateBasketUserError,
      showAlert,
      showOrderLimitExceededToast,
      t,
    ],
  );

  return { setUpdateBasketUserError, showErrorUpdatingProductAlert };
}

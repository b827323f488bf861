import { useCallback } from 'react';
import { createPendingCounter } from '@/app/helpers/createPendingCounter';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { getShownBasket } from './basketAtServer';
import { emptyBasket } from './emptyBasket';

const emptying = createPendingCounter();

/** Takes everything out of the basket at once. True once the server has done so; a refusal is told here. */
export function usePektoEmptyBasketV2() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const handleEmptyBasket = useCallback(async (): Promise<boolean> => {
    const { orderId, items } = getShownBasket()?.pektoBasket ?? {};
    const productIds = items?.map(({ productId }) => productId) ?? [];
    const { answer } = emptyBasket({ orderId: orderId ?? '', productIds });
    emptying.countIn(answer);
    try {
      await answer;
      return true;
    } catch (error) {
      setUserError({
        error,
        message: t('errors:Shops.Pekto.Basket.EmptyBasketFailed'),
        tracking: { topic: 'something went wrong while emptying the basket' },
      });
      return false;
    }
  }, [setUserError, t]);
  return { handleEmptyBasket, isEmptyingBasket: emptying.useIsPending() };
}

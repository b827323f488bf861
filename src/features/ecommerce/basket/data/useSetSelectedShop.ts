import type { PektoShopName } from '@/api/schema/enums';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { selectShop } from '../changes/selectShop';

/** Chooses the shop, which shows at once. The customer is told when it didn't work, before `onError` hears of it. */
export function useSetSelectedShop() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  return (
    { shopName }: { shopName: PektoShopName },
    { onError }: { onError?: () => void } = {},
  ) => {
    selectShop({ shopName }).answer.catch((error: unknown) => {
      setUserError({
        error,
        message: t('errors:Pekto.ShopSelection.UpdateFailed'),
        tracking: { topic: 'something went wrong when selecting the preferred pekto shop' },
      });
      onError?.();
    });
  };
}

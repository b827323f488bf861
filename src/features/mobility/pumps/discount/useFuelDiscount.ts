import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserProfileComplete } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getFuelDiscountCodeDocument } from '../../operations';

/** The code that makes each fuelling cheaper, and the one that will take its place. */
export function useFuelDiscount() {
  const { t } = useTranslation();
  const query = useCreateQuery({
    document: getFuelDiscountCodeDocument,
    queryKey: MOBILITY_FUELING_KEYS.fuelDiscountCode,
    enabled: useIsUserProfileComplete(),
    meta: {
      error: new APIError({
        message: t('errors:Fuelling.FetchDiscountCode.RequestFailed'),
        tracking: { topic: 'failed to fetch fuelling discount code' },
        withUserFeedback: true,
      }),
    },
  });
  const fuelDiscount = query.data?.fuelDiscountCode;
  return {
    fuelDiscount,
    hasCurrentDiscount: Boolean(
      fuelDiscount?.activeDiscountCode || fuelDiscount?.pendingDiscountCode,
    ),
    ...getAnswerState(query),
  };
}

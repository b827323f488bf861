import type { GetFuelDiscountCodeQuery } from '@/api/schema';
import { type Answer, toAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserProfileComplete } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getFuelDiscountCodeDocument } from '../../operations';

export type FuelDiscount = NonNullable<GetFuelDiscountCodeQuery['fuelDiscountCode']>;

/** The code that makes each fuelling cheaper, and the one that will take its place. */
export function useFuelDiscount(): Answer<FuelDiscount> {
  const { t } = useTranslation();
  return toAnswer(
    useCreateQuery({
      document: getFuelDiscountCodeDocument,
      queryKey: MOBILITY_FUELING_KEYS.fuelDiscountCode,
      enabled: useIsUserProfileComplete(),
      select: selectDiscount,
      meta: {
        error: new APIError({
          message: t('errors:Fuelling.FetchDiscountCode.RequestFailed'),
          tracking: { topic: 'failed to fetch fuelling discount code' },
          withUserFeedback: true,
        }),
      },
    }),
  );
}

const selectDiscount = ({ fuelDiscountCode: known }: GetFuelDiscountCodeQuery) =>
  known?.activeDiscountCode || known?.pendingDiscountCode ? known : null;

/** Until it is known that there is no code, the screen that shows it finds out. */
export const getDiscountScreen = (discount: Answer<FuelDiscount>) =>
  discount.is === 'none'
    ? 'FUELLING_ADD_DISCOUNT_CODE_SCREEN'
    : 'FUELLING_SHOW_DISCOUNT_CODE_SCREEN';

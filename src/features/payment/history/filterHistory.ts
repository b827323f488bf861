import type { GetPaymentDataPerMonthQuery, PaymentTransactionFragment } from '@/api/schema';
import type { CommerceIdV2 } from '@/api/schema/enums';
import { isNotNullish } from '@/app/helpers/values';

type Months = NonNullable<
  NonNullable<GetPaymentDataPerMonthQuery['paymentTransactions']>['dataPerMonth']
>;
export type Section = { title: string; data: PaymentTransactionFragment[] };

/** The brands that occur, in the order in which they first do. */
export const getCommerceIds = (history: Months): CommerceIdV2[] => [
  ...new Set(
    history
      .flatMap(({ transactions }) => transactions ?? [])
      .map(({ commerceId }) => commerceId)
      .filter(isNotNullish),
  ),
];

/** The payments at the chosen brands, or all without a choice. Months in which none is left are left out. */
export const getSections = (history: Months, chosen: readonly CommerceIdV2[]): Section[] =>
  history
    .map(({ monthLabel, transactions }) => ({
      title: monthLabel ?? '',
      data: (transactions ?? []).filter(
        ({ commerceId }) =>
          chosen.length === 0 || (isNotNullish(commerceId) && chosen.includes(commerceId)),
      ),
    }))
    .filter(({ data }) => data.length > 0);

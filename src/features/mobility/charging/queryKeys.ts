import type {
  ChargingTransactionStatusQuery,
  ChargingTransactionStatusQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MOBILITY_CHARGING_KEYS = {
  chargingTransactionStatus: (variables?: ChargingTransactionStatusQueryVariables) =>
    createQueryKey<ChargingTransactionStatusQuery>({
      name: 'chargingTransactionStatus',
      languageAware: true,
      variables,
    }),
  startChargingTransaction: createQueryKey({ name: 'startChargingTransaction' }),
  stopChargingTransaction: createQueryKey({ name: 'stopChargingTransaction' }),
};

import type {
  GetFuellingTransactionStatusQuery,
  GetFuellingTransactionStatusQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MOBILITY_FUELLING_V1_KEYS = {
  startFuellingTransaction: createQueryKey({ name: 'startFuellingTransaction' }),
  getFuellingTransactionStatus: (variables?: GetFuellingTransactionStatusQueryVariables) =>
    createQueryKey<GetFuellingTransactionStatusQuery>({
      name: 'getFuellingTransactionStatus',
      variables,
    }),
};

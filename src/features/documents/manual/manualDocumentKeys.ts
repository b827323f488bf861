/*
 * Names the cache entries for receipts and warranties kept by hand, each typed with the query
 * result it holds. A list has one fixed key for all its pages, while a single document gets its
 * key from the query variables.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type {
  GetReceiptQuery,
  GetReceiptQueryVariables,
  GetReceiptsQuery,
  GetWarrantiesQuery,
  GetWarrantyQuery,
  GetWarrantyQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MANUAL_RECEIPTS_KEYS = {
  manualReceipts: createQueryKey<InfiniteData<GetReceiptsQuery>>({ name: 'manualReceipts' }),
  // The variables may be left out: saveReceipt does so, while receiptShelf passes an id.
  manualReceipt: (variables?: GetReceiptQueryVariables) =>
    createQueryKey<GetReceiptQuery>({ name: 'manualReceipt', languageAware: true, variables }),
};

export const MANUAL_WARRANTIES_KEYS = {
  manualWarranties: createQueryKey<InfiniteData<GetWarrantiesQuery>>({
    name: 'manualWarranties',
    languageAware: true,
  }),
  manualWarranty: (variables?: GetWarrantyQueryVariables) =>
    createQueryKey<GetWarrantyQuery>({ name: 'manualWarranty', languageAware: true, variables }),
};

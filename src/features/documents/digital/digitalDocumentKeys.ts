import type { GetDigitalReceiptsQuery, GetDigitalWarrantiesQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/** One entry for each filter: what one of them found must never pass for everything there is. */
export const DIGITAL_RECEIPTS_KEYS = {
  digitalReceipts: (variables?: object) =>
    createQueryKey<GetDigitalReceiptsQuery>({
      name: 'digitalReceipts',
      languageAware: true,
      variables,
    }),
};

export const DIGITAL_WARRANTIES_KEYS = {
  digitalWarranties: (variables?: object) =>
    createQueryKey<GetDigitalWarrantiesQuery>({
      name: 'digitalWarranties',
      languageAware: true,
      variables,
    }),
};

import { useMemo } from 'react';
import { type ShopNameType, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { usePlaces } from '@/features/stores';

type Options = Omit<Parameters<typeof usePlaces>[0], 'storeType' | 'filter'> & {
  /** Points that sell for one of these. An empty list means all. */
  sellingPartnerFilter?: readonly ShopNameType[];
};

/** The pick-up points of the web shop, nearest first where the customer's position is given. */
export function usePektoHandoverPoints({ sellingPartnerFilter, ...options }: Options) {
  const { places: all, ...rest } = usePlaces({ ...options, storeType: StoreType.Pikwell });
  const places = useMemo(
    () =>
      sellingPartnerFilter?.length
        ? all.filter(({ sellingPartners }) =>
            sellingPartners?.some((partner) => partner && sellingPartnerFilter.includes(partner)),
          )
        : all,
    [all, sellingPartnerFilter],
  );
  return { ...rest, places };
}

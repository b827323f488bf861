import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { PEKTO_PRODUCT_BOOST_DATA_KEYS, useIsPektoOpen } from '@/features/ecommerce/basket';
import { getPektoProductBoostDataDocument } from '../operations';

/** What the customer likes and buys, as a search of the web shop takes it: those products come first. */
export function usePektoProductBoostData() {
  const { data, isLoading } = useCreateQuery({
    document: getPektoProductBoostDataDocument,
    queryKey: PEKTO_PRODUCT_BOOST_DATA_KEYS.pektoProductBoostData,
    enabled: useIsPektoOpen(),
    // New ones would search for everything again under the customer's eyes.
    staleTime: TIME_ONE_DAY,
  });
  const { favoritesId, top250Ids } = data?.pektoProductBoostData ?? {};
  return { isLoading, boost: { favoritesId: favoritesId ?? [], top250Id: top250Ids ?? [] } };
}

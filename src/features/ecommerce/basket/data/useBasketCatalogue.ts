import { formatHandoverPointDateAsSearchParam } from '../domain/formatHandover';
import {
  usePektoBasketContextCatalogId,
  usePektoBasketContextHandoverPoint,
} from './basketContextSelectors';

/** Which products there are depends on the shop, the day and the kind of handover. */
export function useBasketCatalogue() {
  const catalogId = usePektoBasketContextCatalogId();
  const handoverPoint = usePektoBasketContextHandoverPoint();
  return {
    catalogId: catalogId ?? '',
    handoverDate: formatHandoverPointDateAsSearchParam(handoverPoint),
    serviceType: handoverPoint?.serviceType ?? '',
  };
}

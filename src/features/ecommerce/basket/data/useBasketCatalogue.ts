import type { GetBasketContextQuery } from '@/api/schema';
import { type Answer, toAnswer } from '@/app/cache/answer';
import { formatHandoverPointDateAsSearchParam } from '../domain/formatHandover';
import { getInitialisedContext } from './basketContext';
import { useSelectPektoBasketContext } from './useSelectPektoBasketContext';

type Catalogue = { catalogId: string; handoverDate?: string; serviceType: string };

function selectCatalogue(data: GetBasketContextQuery): Catalogue | null {
  const { catalogId, handoverPoint } = getInitialisedContext(data) ?? {};
  if (!catalogId) return null;
  return {
    catalogId,
    handoverDate: formatHandoverPointDateAsSearchParam(handoverPoint),
    serviceType: handoverPoint?.serviceType ?? '',
  };
}

/**
 * Which products there are depends on the shop, the day and the kind of handover. Without the basket's context nobody knows
 * them: the products are on their way or have failed then, and aren't none.
 */
export const useBasketCatalogue = (): Answer<Catalogue> =>
  toAnswer(useSelectPektoBasketContext(selectCatalogue));

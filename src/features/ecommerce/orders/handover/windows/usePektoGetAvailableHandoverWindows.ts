/*
 * Fetches the days and slots of a point, and fills in from the basket whatever the options leave
 * out. As long as there is no catalogue, its state is passed on in place of the variables.
 */
import type { PektoGetAvailableHandoverWindowsQuery } from '@/api/schema';
import { ServiceType } from '@/api/schema/enums';
import { isNotNullish } from '@/app/helpers/values';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  useBasketCatalogue,
  usePektoBasketContextDeliveryAddress,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { pektoGetAvailableHandoverWindowsDocument } from '../../operations';
import { PEKTO_HANDOVER_WINDOW_KEYS } from '../queryKeys';
import type { HandoverWindow } from './chosenWindow';

type Options = {
  handoverPointId?: string | null;
  handoverServiceType?: ServiceType | null;
  zipCode?: string | null;
};

/**
 * One shared array, so the result keeps its identity between renders while there is no data.
 */
const NONE: HandoverWindow[] = [];

/**
 * Drops null days, and turns a missing list into the shared empty one. Being defined outside the
 * hook, it stays the same function, so the query need not select again on each render.
 */
const selectWindows = (data: PektoGetAvailableHandoverWindowsQuery): HandoverWindow[] =>
  data.pektoGetAvailableHandoverWindows?.filter(isNotNullish) ?? NONE;

/** The days and times of a point; without one, of the point of the basket. Slots fill up, so none is kept. */
export function usePektoGetAvailableHandoverWindows(options: Options = {}) {
  const catalogue = useBasketCatalogue();
  const point = usePektoBasketContextHandoverPoint();
  const address = usePektoBasketContextDeliveryAddress();
  // Each option falls back on its own: a point id given without a service type is combined with
  // the service type of the basket's point, then with Collect.
  const handoverPointId = options.handoverPointId ?? point?.id;
  const { data, isError, isLoading, refetch } = useCreateQuery({
    document: pektoGetAvailableHandoverWindowsDocument,
    queryKey: PEKTO_HANDOVER_WINDOW_KEYS.pektoGetAvailableHandoverWindows,
    variables:
      catalogue.is !== 'some'
        ? catalogue
        : handoverPointId
          ? {
              catalogId: catalogue.value.catalogId,
              handoverPointId,
              serviceType: options.handoverServiceType ?? point?.serviceType ?? ServiceType.Collect,
              zipCode: options.zipCode ?? address?.zipCode,
            }
          : { is: 'none' },
    staleTime: 0,
    gcTime: 0,
    select: selectWindows,
  });
  // An empty list can mean loading, failure or no days at all; callers need the flags to tell
  // these apart.
  return { handoverWindows: data ?? NONE, isError, isLoading, refetch };
}

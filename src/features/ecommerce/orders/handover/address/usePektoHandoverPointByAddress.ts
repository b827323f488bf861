import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { pektoHandoverPointByAddressDocument } from '../../operations';
import { PEKTO_HANDOVER_POINT_KEYS } from '../queryKeys';

/** The point from which groceries are brought to a town. There is none where nothing is delivered. */
export function usePektoHandoverPointByAddress({
  countryCode = '',
  postalCode = '',
}: {
  countryCode?: string;
  postalCode?: string;
}) {
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: pektoHandoverPointByAddressDocument,
    queryKey: PEKTO_HANDOVER_POINT_KEYS.pektoHandoverPointByAddress,
    variables: { countryCode, postalCode },
    enabled: countryCode !== '' && postalCode !== '',
    staleTime: TIME_ONE_HOUR,
  });
  const handoverPointId = data?.pektoHandoverPointByAddress?.handoverPointId ?? undefined;
  return { handoverPointId, isLoading, isError, refetch };
}

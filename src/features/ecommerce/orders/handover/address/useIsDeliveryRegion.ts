import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { pektoHandoverPointByAddressDocument } from '../../operations';
import { PEKTO_HANDOVER_POINT_KEYS } from '../queryKeys';

/** Whether groceries are brought to that Belgian postal code; undefined until it is known. */
export function useIsDeliveryRegion(postalCode: string): boolean | undefined {
  const { data } = useCreateQuery({
    document: pektoHandoverPointByAddressDocument,
    queryKey: PEKTO_HANDOVER_POINT_KEYS.pektoHandoverPointByAddress,
    variables: { postalCode, countryCode: 'BE' },
    enabled: postalCode !== '',
    staleTime: TIME_ONE_HOUR,
  });
  return data && Boolean(data.pektoHandoverPointByAddress?.handoverPointId);
}

import type { PektoYComRegCarrierTypeQuery } from '@/api/schema';
import { PektoDeliveryCarrierType, ServiceType } from '@/api/schema/enums';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getKept, keepForReload } from '@/platform/reloads';
import { create } from 'zustand';
import { pektoYComRegCarrierTypeDocument } from '../../operations';

const NONE: PektoDeliveryCarrierType[] = [];

const selectTypes = ({ pektoYComRegCarrierType }: PektoYComRegCarrierTypeQuery) =>
  (pektoYComRegCarrierType?.pektoDeliveryCarrierTypes ?? NONE) as PektoDeliveryCarrierType[];

const getKey = (variables?: object) =>
  createQueryKey<PektoYComRegCarrierTypeQuery>({ name: 'pektoYComRegValue', variables });

/** The boxes that are offered with a kind of handover. */
export function usePektoCarrierTypes({ serviceType }: { serviceType: ServiceType | undefined }) {
  const { data, isLoading } = useCreateQuery({
    document: pektoYComRegCarrierTypeDocument,
    queryKey: getKey,
    variables: { serviceType: serviceType ?? ServiceType.Collect },
    enabled: useFeatureFlag('pektoDeliveryCarrierType'),
    select: selectTypes,
  });
  return { carrierTypes: data ?? NONE, isLoading };
}

const KEPT_AS = 'boxes';

/** The next checkout begins with the boxes of the last one, until the app ends. */
export const useCarrierTypeStore = create(() => ({
  selectedCarrierType:
    (getKept(KEPT_AS) as PektoDeliveryCarrierType | undefined) ?? PektoDeliveryCarrierType.PektoBox,
}));
keepForReload(KEPT_AS, () => useCarrierTypeStore.getState().selectedCarrierType);

/** What isn't offered can't be ordered: then it is the first that is. */
export const chooseCarrierType = (
  wanted: PektoDeliveryCarrierType,
  offered: readonly PektoDeliveryCarrierType[],
) => (offered.includes(wanted) ? wanted : (offered[0] ?? PektoDeliveryCarrierType.PektoBox));

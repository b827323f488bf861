import type { EnergyType } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useTranslation } from '@/i18n/useTranslation';
import { getEnergyStationDocument } from '../operations';
import { MOBILITY_ENERGY_STATIONS_KEYS } from './queryKeys';

type Options = { energyStationId: string; energyType: EnergyType };

/** What a station offers, and at which price. */
export function useEnergyStation({ energyStationId, energyType }: Options) {
  const { t } = useTranslation();
  const query = useCreateQuery({
    document: getEnergyStationDocument,
    queryKey: MOBILITY_ENERGY_STATIONS_KEYS.energyStation,
    variables: { id: Number(energyStationId), energyType },
    meta: {
      isPassing: true,
      error: new APIError({
        message: t('errors:EnergyStationFinder.EnergyStationSummary.RequestFailed'),
        tracking: { topic: 'something went wrong while fetching the energy station summary' },
        withUserFeedback: true,
      }),
    },
  });
  return { ...getAnswerState(query), energyStationDetails: query.data?.energyStationDetails };
}

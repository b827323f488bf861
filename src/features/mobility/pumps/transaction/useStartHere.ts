import { useState } from 'react';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import type { useFuellingLocation } from './useFuellingLocation';
import type { FuelStart } from './useStartFuelTransaction';
import type { useStationInformation } from './useStationInformation';

type Options = {
  position: ReturnType<typeof useFuellingLocation>;
  station: ReturnType<typeof useStationInformation>;
  startFuelling: (start: FuelStart) => unknown;
};

/** Starts a pump for who stands at its station at the press. Others are led there, as soon as the screen knows it too. */
export function useStartHere({ position, station, startFuelling }: Options) {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const showOutcome = useShowOutcome();
  const [isLooking, setIsLooking] = useState(false);
  const startHere = useOneAtATime(async (start: FuelStart) => {
    setIsLooking(true);
    try {
      const customer = await position.refetch();
      const isThere = customer && (await station.isAtStation(customer, start.locationId));
      // Who has left meanwhile wants nothing any more.
      if (isThere) showOutcome(() => void startFuelling(start));
    } catch (error) {
      tellFailure(error, {
        message: t('errors:GlobalErrorToast.GenericError.ToastErrorMessage'),
        topic: 'Fuelling: looking where the customer stands',
        retryAction: () => void startHere(start),
      });
    } finally {
      setIsLooking(false);
    }
  });
  return { startHere, isLooking };
}

import { useEffect, useEffectEvent } from 'react';
import { EnergyTransactionStatus } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { EnergyTransactionLoadingCard } from '../session/EnergyTransactionLoadingCard';
import { SessionPage } from '../session/SessionPage';
import { useBlockBackNavigation } from '../session/useBlockBackNavigation';
import { CANCELLED } from './FuellingErrorBottomSheet';
import { FuellingSessionInProgress } from './FuellingSessionInProgress';
import { FuellingSessionReadyToStart } from './FuellingSessionReadyToStart';
import { useHandleGetFuellingTransactionStatus } from './useHandleGetFuellingTransactionStatus';
import { useShowFuellingError } from './useShowFuellingError';

type Props = { onTransactionCompleted: () => void; onCancelled: () => void };

/** From the activated pump to the end of the fuelling, as the server tells it. */
export function FuellingSessionStepFuelling({ onTransactionCompleted, onCancelled }: Props) {
  const { t } = useTranslation();
  const showOutcome = useShowOutcome();
  const showError = useShowFuellingError();
  const { fuellingTransactionStatus, isFuellingSessionActive } =
    useHandleGetFuellingTransactionStatus();
  const status = fuellingTransactionStatus?.transactionStatus;
  useBlockBackNavigation({ canNavigateBack: !isFuellingSessionActive });

  const complete = useEffectEvent(onTransactionCompleted);
  useEffect(() => {
    if (status === EnergyTransactionStatus.Completed) complete();
  }, [status]);

  const cancel = useEffectEvent(() => {
    onCancelled();
    if (status === EnergyTransactionStatus.Canceled) showOutcome(() => showError(CANCELLED, ''));
  });
  useEffect(() => {
    if (!isFuellingSessionActive) cancel();
  }, [isFuellingSessionActive]);

  switch (status) {
    case undefined:
      return (
        <SessionPage>
          <EnergyTransactionLoadingCard
            text={t('Profile.Fuelling.Transaction.UnknownState.LoadingTitle')}
          />
        </SessionPage>
      );
    case EnergyTransactionStatus.ReadyToStart:
      return <FuellingSessionReadyToStart />;
    case EnergyTransactionStatus.InProgress:
      return <FuellingSessionInProgress />;
    default:
      return null;
  }
}

import { useState } from 'react';
import { type ChargingConnectorType, EnergyType } from '@/api/schema/enums';
import { useIsChargingTransactionMocked } from '@/app/configuration/useDebug';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { ChargingSessionStep } from '../domain/sessionSteps';
import { EnergyTransactionLoadingCard } from '../session/EnergyTransactionLoadingCard';
import { OutletChoice } from '../session/OutletChoice';
import { SessionPage } from '../session/SessionPage';
import { StartButton } from '../session/StartButton';
import { useBlockBackNavigation } from '../session/useBlockBackNavigation';
import { useLostOutlet } from '../session/useLostStart';
import { formStep } from './chargingEvents';
import { ChargingPlugButton } from './ChargingPlugButton';
import {
  type ChargingLocation,
  type ChargingPlug,
  useHandleStartChargingTransaction,
} from './useHandleStartChargingTransaction';

type Props = {
  energyStationId: string | number;
  energyStationDetails: ChargingLocation;
  connectorTypeToFilterOn?: ChargingConnectorType;
  onNext: () => void;
};

/** The customer chooses a free plug, and charging begins there. */
export function ChargingSessionStepPlugSelection({
  energyStationId,
  energyStationDetails,
  connectorTypeToFilterOn,
  onNext,
}: Props) {
  const { t } = useTranslation();
  const isMocked = useIsChargingTransactionMocked();
  const plugs = (energyStationDetails.plugs ?? []).filter(
    ({ connectorType }) => !connectorTypeToFilterOn || connectorType === connectorTypeToFilterOn,
  );
  const lostOutlet = useLostOutlet(energyStationId);
  const [chosenPlug, selectPlug] = useState<ChargingPlug>();
  const wantedId = chosenPlug?.id ?? lostOutlet;
  // Nothing may start that can't be seen, or chosen any more.
  const selectedPlug = plugs.find(({ id, isAvailable }) => id === wantedId && isAvailable) ?? null;
  const { handleStartTransaction, isStartingTransaction } = useHandleStartChargingTransaction({
    energyStationId,
    selectedPlug,
    connectorType: connectorTypeToFilterOn,
    onNext,
  });
  useBlockBackNavigation({ canNavigateBack: !isStartingTransaction });
  useAnalyticsEvent(formStep(ChargingSessionStep.PlugSelection));

  if (isStartingTransaction) {
    const plugLabel = selectedPlug?.plugLabel ?? '';
    return (
      <SessionPage>
        <EnergyTransactionLoadingCard
          text={t('EnergyStationFinder.ChargingSession.PlugSelection.Activating', { plugLabel })}
        />
      </SessionPage>
    );
  }
  return (
    <SessionPage
      footer={
        <StartButton
          energyType={EnergyType.Charge}
          energyStationId={energyStationId}
          isMocked={isMocked}
          title={t('EnergyStationFinder.ChargingSession.PlugSelection.Action')}
          disabled={!selectedPlug}
          onStart={handleStartTransaction}
          testID={makeTestID('startChargingButton')}
        />
      }
    >
      <OutletChoice title={t('EnergyStationFinder.ChargingSession.PlugSelection.ChoosePlugTitle')}>
        {plugs.map((plug) => (
          <ChargingPlugButton
            key={plug.id}
            plug={plug}
            onSelectPlug={selectPlug}
            isSelected={plug.id === selectedPlug?.id}
            isDisabled={!plug.isAvailable}
          />
        ))}
      </OutletChoice>
    </SessionPage>
  );
}

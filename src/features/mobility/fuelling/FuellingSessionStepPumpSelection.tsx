import { useState } from 'react';
import { EnergyType } from '@/api/schema/enums';
import { useIsMockFuellingV1ScenariosEnabled } from '@/app/configuration/useDebug';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { FuellingSessionStep } from '../domain/sessionSteps';
import { EnergyTransactionLoadingCard } from '../session/EnergyTransactionLoadingCard';
import { OutletChoice } from '../session/OutletChoice';
import { SessionPage } from '../session/SessionPage';
import { StartButton } from '../session/StartButton';
import { useBlockBackNavigation } from '../session/useBlockBackNavigation';
import { useLostOutlet } from '../session/useLostStart';
import { formStep } from './fuellingEvents';
import { mockedFuelPumpList } from './fuellingMockScenarios';
import { FuellingPumpButton } from './FuellingPumpButton';
import type { FuelPump, FuelStationDetails } from './fuelPump';
import { useHandleStartFuellingTransaction } from './useHandleStartFuellingTransaction';

type Props = {
  energyStationId: string;
  energyStationDetails: FuelStationDetails;
  onNext: () => void;
};

/** The customer says at which pump the car stands. */
export function FuellingSessionStepPumpSelection({
  energyStationId,
  energyStationDetails,
  onNext,
}: Props) {
  const { t } = useTranslation();
  const isMocked = useIsMockFuellingV1ScenariosEnabled();
  const pumps = isMocked ? mockedFuelPumpList : (energyStationDetails.pumps ?? []);
  const lostOutlet = useLostOutlet(energyStationId);
  const [selectedPump, selectPump] = useState<FuelPump | null>(
    () => pumps.find(({ id }) => id === lostOutlet) ?? null,
  );
  const { handleStartFuellingTransaction, isStartingFuellingTransaction } =
    useHandleStartFuellingTransaction({ energyStationId, selectedPump, onNext });
  useBlockBackNavigation({
    canNavigateBack: !isStartingFuellingTransaction,
    onGoBack: () => sendCampaignEvent('FuelingPumpSelectionLeave'),
  });
  useAnalyticsEvent(formStep(FuellingSessionStep.PumpSelection));

  if (isStartingFuellingTransaction) {
    return (
      <SessionPage>
        <EnergyTransactionLoadingCard text={t('Profile.Fuelling.Transaction.LoadingTitle')} />
      </SessionPage>
    );
  }
  return (
    <SessionPage
      footer={
        <StartButton
          energyType={EnergyType.Fuel}
          energyStationId={energyStationId}
          isMocked={isMocked}
          title={t('Profile.Fuelling.Transaction.PrimaryButton')}
          onStart={handleStartFuellingTransaction}
          testID={makeTestID('startFuelSessionButton')}
        />
      }
    >
      <OutletChoice title={t('Profile.Fuelling.Transaction.SelectPump.Title')}>
        {pumps.map((pump) => (
          <FuellingPumpButton
            key={pump.id}
            pump={pump}
            onSelectPump={selectPump}
            isSelected={pump.id === selectedPump?.id}
          />
        ))}
      </OutletChoice>
    </SessionPage>
  );
}

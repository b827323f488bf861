import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { FuellingSessionStep } from '../domain/sessionSteps';
import { EnergyTransactionInformationCard } from '../session/EnergyTransactionInformationCard';
import { SessionIllustration } from '../session/SessionIllustration';
import { SessionPage } from '../session/SessionPage';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { formStep } from './fuellingEvents';

/** The pump waits for the nozzle to be taken. */
export function FuellingSessionReadyToStart() {
  const { t } = useTranslation();
  const pumpNumber = useCurrentEnergyTransaction().currentTransaction?.activatedSocketLabel ?? '';
  useAnalyticsEvent(formStep(FuellingSessionStep.PumpActivation));
  return (
    <SessionPage>
      <EnergyTransactionInformationCard
        title={t('Profile.Fuelling.Transaction.StartTitle')}
        description={t('Profile.Fuelling.Transaction.StartDescription', { pumpNumber })}
      >
        <SessionIllustration source="FuellingReadyToStart" />
      </EnergyTransactionInformationCard>
    </SessionPage>
  );
}

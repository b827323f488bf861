import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { FuellingSessionStep } from '../domain/sessionSteps';
import { EnergyTransactionActivationSpinner } from '../session/EnergyTransactionActivationSpinner';
import { EnergyTransactionInformationCard } from '../session/EnergyTransactionInformationCard';
import { SessionPage } from '../session/SessionPage';
import { formStep, fuellingTransactionInProgressEvent } from './fuellingEvents';

/** It ends when the nozzle hangs in its place again. */
export function FuellingSessionInProgress() {
  const { t } = useTranslation();
  useAnalyticsEvent(formStep(FuellingSessionStep.Fuelling));
  useAnalyticsEvent(fuellingTransactionInProgressEvent);
  return (
    <SessionPage>
      <EnergyTransactionInformationCard
        title={t('Profile.Fuelling.Transaction.StartedTitle')}
        description={t('Profile.Fuelling.Transaction.StartedDescription')}
      >
        <EnergyTransactionActivationSpinner loaderType="loading" />
      </EnergyTransactionInformationCard>
    </SessionPage>
  );
}

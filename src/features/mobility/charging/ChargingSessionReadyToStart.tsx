import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { ChargingSessionStep } from '../domain/sessionSteps';
import { EnergyTransactionInformationCard } from '../session/EnergyTransactionInformationCard';
import { SessionIllustration } from '../session/SessionIllustration';
import { SessionPage } from '../session/SessionPage';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { formStep } from './chargingEvents';

/** The plug waits for its cable. */
export function ChargingSessionReadyToStart() {
  const { t } = useTranslation();
  const plugLabel = useCurrentEnergyTransaction().currentTransaction?.activatedSocketLabel ?? '';
  useAnalyticsEvent(formStep(ChargingSessionStep.PlugActivation));
  return (
    <SessionPage>
      <EnergyTransactionInformationCard
        title={t('EnergyStationFinder.ChargingSession.Session.ReadyToStart.Title')}
        description={t('EnergyStationFinder.ChargingSession.Session.ReadyToStart.Body', {
          plugLabel,
        })}
      >
        <SessionIllustration source="ChargingReadyToStart" />
      </EnergyTransactionInformationCard>
    </SessionPage>
  );
}

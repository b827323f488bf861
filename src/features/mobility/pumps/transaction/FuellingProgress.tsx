import { FuellingTransactionStatus } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { EnergyTransactionActivationSpinner } from '../../session/EnergyTransactionActivationSpinner';
import { EnergyTransactionInformationCard } from '../../session/EnergyTransactionInformationCard';
import { EnergyTransactionLoadingCard } from '../../session/EnergyTransactionLoadingCard';
import { SessionIllustration } from '../../session/SessionIllustration';
import type { FuellingSession } from './useFuellingSession';

/** What the customer does next at the pump. */
export function FuellingProgress({ session }: { session: FuellingSession }) {
  const { t } = useTranslation();
  const pumpNumber = session.pump?.number ?? '';
  switch (session.transactionStatus) {
    case FuellingTransactionStatus.Unknown:
      return (
        <EnergyTransactionLoadingCard
          text={t('Profile.Fuelling.Transaction.UnknownState.LoadingTitle')}
        />
      );
    case FuellingTransactionStatus.Started:
      return (
        <EnergyTransactionInformationCard
          title={t('Profile.Fuelling.Transaction.StartedTitle')}
          description={t('Profile.Fuelling.Transaction.StartedDescription')}
        >
          <EnergyTransactionActivationSpinner loaderType="loading" />
        </EnergyTransactionInformationCard>
      );
    default:
      return (
        <EnergyTransactionInformationCard
          title={t('Profile.Fuelling.Transaction.StartTitle')}
          description={t('Profile.Fuelling.Transaction.StartDescription', { pumpNumber })}
        >
          <SessionIllustration source="FuellingReadyToStart" />
        </EnergyTransactionInformationCard>
      );
  }
}

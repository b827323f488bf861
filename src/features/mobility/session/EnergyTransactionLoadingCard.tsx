import { EnergyTransactionActivationSpinner } from './EnergyTransactionActivationSpinner';
import { EnergyTransactionInformationCard } from './EnergyTransactionInformationCard';

/** While a pump or plug starts or stops. */
export const EnergyTransactionLoadingCard = ({ text }: { text: string }) => (
  <EnergyTransactionInformationCard title={text.trim()}>
    <EnergyTransactionActivationSpinner loaderType="loadingInteraction" />
  </EnergyTransactionInformationCard>
);

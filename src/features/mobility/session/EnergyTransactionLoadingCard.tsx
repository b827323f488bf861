import { useEffect } from 'react';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { EnergyTransactionActivationSpinner } from './EnergyTransactionActivationSpinner';
import { EnergyTransactionInformationCard } from './EnergyTransactionInformationCard';

/** While a pump or plug starts or stops. */
export function EnergyTransactionLoadingCard({ text }: { text: string }) {
  // It takes the place of the button that was pressed.
  useEffect(() => leadFocusTo(null), []);
  return (
    <EnergyTransactionInformationCard title={text.trim()}>
      <EnergyTransactionActivationSpinner loaderType="loadingInteraction" />
    </EnergyTransactionInformationCard>
  );
}

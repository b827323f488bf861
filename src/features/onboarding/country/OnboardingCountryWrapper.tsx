import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useIsCountrySelectionEnabled, useMandatoryDataCheck } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { lazyScreen } from '@/navigation/lazyScreen';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { useCountrySelection } from './useCountrySelection';

const OnboardingCountryScreen = lazyScreen(() =>
  import('./OnboardingCountryScreen').then((file) => file.OnboardingCountryScreen),
);

/** Stands before the tabs: first what the server has to know of a customer, then where they shop. */
export function OnboardingCountryWrapper({ children }: { children: ReactNode }) {
  const isRegistered = useIsUserRegistered();
  const isSelectionEnabled = useIsCountrySelectionEnabled();
  const { isMandatoryDataMissing, shouldShowCountrySelection } = useCountrySelection();
  const haveTabsBeenDrawn = useHaveTabsBeenDrawn();

  const isCustomerAsked = isRegistered && isSelectionEnabled;
  if (isCustomerAsked && isMandatoryDataMissing) return <WaitingForMandatoryData />;
  const isQuestionOpen = isCustomerAsked && shouldShowCountrySelection && !haveTabsBeenDrawn;
  return isQuestionOpen ? <OnboardingCountryScreen /> : children;
}

function WaitingForMandatoryData() {
  useMandatoryDataCheck();
  return <ActivityIndicator />;
}

/** Nobody is taken out of the tabs by a question, however late the profile comes. */
const useHaveTabsBeenDrawn = () => useNavigation().getState()?.routes[0]?.state !== undefined;

import { useNavigation } from '@react-navigation/native';
import { useTransversalSearchOnboarding } from '@/app/store/useUi';

/** Opens the search across the brands. Who comes for the first time is shown around. */
export function useNavigateToTransversalSearchWithOnboarding() {
  const navigation = useNavigation();
  const { showTransversalOnboardingScreen } = useTransversalSearchOnboarding();
  return () =>
    navigation.navigate('TRANSVERSAL_SEARCH_NAVIGATOR', {
      screen: showTransversalOnboardingScreen
        ? 'TRANSVERSAL_SEARCH_ONBOARDING_SCREEN'
        : 'TRANSVERSAL_PRODUCT_SEARCH_SCREEN',
    });
}

import { useNavigation } from '@react-navigation/native';
import { useRecipesOnboarding } from '@/app/store/useUi';

/** Opens the recipes. Who comes for the first time is shown around. */
export function useNavigateToRecipesWithOnboarding() {
  const navigation = useNavigation();
  const { showRecipesOnboardingScreen } = useRecipesOnboarding();
  return () =>
    navigation.navigate('RECIPES_NAVIGATOR', {
      screen: showRecipesOnboardingScreen ? 'RECIPES_ONBOARDING' : 'RECIPES_HOME',
    });
}

import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsStepUpAuthActive } from '@/identity/session/authAccessors';

/** The page that asks for the second factor has to be gone, or it would close what comes next. */
const STEP_UP_LEAVES_WITHIN = 50;

/** Does what needs a second factor, and asks for that first where it hasn't been given lately. */
export function useAfterStepUp() {
  const navigation = useNavigation();
  const isNeeded = useFeatureFlag('stepUpAuthentication');
  const isActive = useIsStepUpAuthActive();
  return function afterStepUp(action: () => void): void {
    if (!isNeeded || isActive) return action();
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PROFILE_STEP_UP',
      params: { onStepUpSuccess: () => void setTimeout(action, STEP_UP_LEAVES_WITHIN) },
    });
  };
}

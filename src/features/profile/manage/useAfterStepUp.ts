import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsStepUpAuthActive } from '@/identity/session/authAccessors';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { getKept, keepForReload } from '@/platform/reloads';

/** The page that asks for the second factor has to be gone, or it would close what comes next. */
const STEP_UP_LEAVES_WITHIN = 50;

const KEPT_AS = 'waits for the second factor';

/** What the customer wants, while the question for the second factor stands. */
let wanted: string | null = null;
/** In browsers the provider's page can take the place of the app, which then goes on with this. */
let wantedBefore = getKept(KEPT_AS) as string | null | undefined;
keepForReload(KEPT_AS, () => wanted);

/** Does what needs a second factor, and asks for that first where it hasn't been given lately. */
export function useAfterStepUp<Name extends string>(actions: Record<Name, () => void>) {
  const navigation = useNavigation();
  const isNeeded = useFeatureFlag('stepUpAuthentication');
  const isActive = useIsStepUpAuthActive();
  function afterStepUp(name: Name): void {
    if (!isNeeded || isActive) return actions[name]();
    wanted = name;
    const onStepUpSuccess = () => {
      wanted = null;
      setTimeout(actions[name], STEP_UP_LEAVES_WITHIN);
    };
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PROFILE_STEP_UP',
      params: { onStepUpSuccess },
    });
  }
  useFrontEffect(true, () => {
    // The question has gone.
    wanted = null;
    // Who has gone elsewhere isn't led back.
    return () => {
      wantedBefore = null;
    };
  });
  // It can be given a moment after the return, and nobody is asked for it by itself.
  useFrontEffect(isActive, () => {
    if (wantedBefore) actions[wantedBefore as Name]();
    wantedBefore = null;
  });
  return afterStepUp;
}

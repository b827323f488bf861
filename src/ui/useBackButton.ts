import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { type BackAnswer, followBackButton } from '@/platform/backButton';

/**
 * For all that lies above a screen and can be left: sheets, modals, lists of suggestions. The system's way back, or
 * the Escape key, leaves just the last of them that came. Answer true once it has been used up, and
 * "stays" for what only an answer closes: who doesn't want to give one may still leave the browser's page.
 */
export function useBackButton(isActive: boolean, onPress: () => BackAnswer) {
  const navigation = use(NavigationContext);
  const goBack = useEffectEvent(() => {
    // Another screen lies over this one, with all that is open there.
    if (navigation && !navigation.isFocused()) return false;
    return onPress();
  });
  useEffect(() => {
    if (isActive) return followBackButton(() => goBack());
  }, [isActive]);
}

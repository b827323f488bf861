import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';

/**
 * Runs the effect whenever the screen is in front and the effect is wanted. Unlike `useIsFocused` it doesn't draw its
 * component again, which for a whole screen would hold up every way in and out.
 */
export function useFrontEffect(isWanted: boolean, effect: () => void | (() => void)) {
  const run = useLatestCallback(effect);
  useFocusEffect(useCallback(() => (isWanted ? run() : undefined), [isWanted, run]));
}

/** Not the event of that name: the first one is over when the code of a screen comes late. */
export function useScreenFocusEvent(callback: () => void) {
  // What it gives is no way to end an effect.
  useFrontEffect(true, () => void callback());
}

export function useScreenBlurEvent(callback: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(callback);
  useEffect(() => navigation.addListener('blur', () => tell()), [navigation]);
}

import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** A greeting lies over its own screen only, not over what is opened from there. It makes its entrance once. */
export function useOnboardingVisibility({ isOnboarded }: { isOnboarded: boolean }) {
  const isVisible = useIsFocused() && !isOnboarded;
  const [wasHidden, setWasHidden] = useState(!isVisible);
  if (!isVisible && !wasHidden) setWasHidden(true);
  return { isVisible, shouldAnimate: !wasHidden };
}

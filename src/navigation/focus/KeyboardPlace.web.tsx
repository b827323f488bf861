import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { isFocusLost } from '../header/isFocusLost';

/** Whoever comes back to a screen by keyboard goes on where they left it. */
export function KeyboardPlace({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  useEffect(() => {
    let place: Element | null = null;
    const stopListening = [
      navigation.addListener('blur', () => {
        place = document.activeElement;
      }),
      navigation.addListener('focus', () =>
        requestAnimationFrame(() => {
          if (isFocusLost() && place instanceof HTMLElement) place.focus();
        }),
      ),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [navigation]);
  return children;
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';

/**
 * The screen's focus, one drawing late: `false` while the screen is just arriving. Whoever doesn't ask isn't drawn
 * again when the customer comes or goes.
 */
export function useIsAfterFocus(isAsked: boolean): boolean {
  const navigation = useNavigation();
  const [isAfterFocus, follow] = useReducer(takeNewest, null, navigation.isFocused);
  useEffect(() => {
    if (!isAsked) return;
    follow(navigation.isFocused());
    const stopListening = [
      navigation.addListener('focus', () => follow(true)),
      navigation.addListener('blur', () => follow(false)),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [isAsked, navigation]);
  return isAfterFocus;
}

const takeNewest = (_: boolean, next: boolean) => next;

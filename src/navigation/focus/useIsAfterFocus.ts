import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/**
 * The screen's focus, one drawing late: `false` while the screen is just arriving. Whoever doesn't ask isn't drawn
 * again when the customer comes or goes.
 */
export function useIsAfterFocus(isAsked: boolean): boolean {
  const navigation = useNavigation();
  const [isAfterFocus, setIsAfterFocus] = useState(navigation.isFocused);
  useEffect(() => {
    if (!isAsked) return;
    setIsAfterFocus(navigation.isFocused());
    const stopListening = [
      navigation.addListener('focus', () => setIsAfterFocus(true)),
      navigation.addListener('blur', () => setIsAfterFocus(false)),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [isAsked, navigation]);
  return isAfterFocus;
}

import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Not the event of that name: the first one is over when the code of a screen comes late. */
export function useScreenFocusEvent(callback: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused]);
}

export function useScreenBlurEvent(callback: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(callback);
  useEffect(() => navigation.addListener('blur', () => tell()), [navigation]);
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

export const useScreenFocusEvent = (callback: () => void) => useScreenEvent('focus', callback);
export const useScreenBlurEvent = (callback: () => void) => useScreenEvent('blur', callback);

function useScreenEvent(event: 'focus' | 'blur', callback: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(callback);
  useEffect(() => navigation.addListener(event, () => tell()), [navigation, event]);
}

import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { afterInteractions } from '@/ui/afterInteractions';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { isFocusLost } from './isFocusLost';

/** Attach it to what names the screen: that is where attention goes when the screen appears. */
export function useNavScreenReaderFocus() {
  const navigation = useNavigation();
  const [title, focusTitle] = useAccessibilityFocus();
  useEffect(() => {
    let task: { cancel: () => void } | undefined;
    const stopListening = navigation.addListener('focus', () => {
      task = afterInteractions(() => isFocusLost() && focusTitle());
    });
    return () => {
      stopListening();
      task?.cancel();
    };
  }, [navigation, focusTitle]);
  return title;
}

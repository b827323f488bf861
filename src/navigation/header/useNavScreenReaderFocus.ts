import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { afterInteractions } from '@/ui/afterInteractions';

/**
 * Attach it to what names the screen: a phone's screen reader begins there when the screen has opened.
 * In the browser `ScreenPlace` sees to that, for pages without a header too.
 */
export function useNavScreenReaderFocus() {
  const navigation = useNavigation();
  const [title, focusTitle] = useAccessibilityFocus();
  useEffect(() => {
    if (Platform.OS === 'web') return;
    let task: { cancel: () => void } | undefined;
    const stopListening = navigation.addListener('focus', () => {
      // Who comes back is left where the phone puts them.
      stopListening();
      if (useA11yStore.getState().screenReaderEnabled) task = afterInteractions(focusTitle);
    });
    return () => {
      stopListening();
      task?.cancel();
    };
  }, [navigation, focusTitle]);
  return title;
}

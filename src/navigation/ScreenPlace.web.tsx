import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { isFocusLost } from './header/isFocusLost';

type ScreenPlaceProps = { children: ReactNode; holdsStack: boolean };

/** Makes the screen the page's main part, and lets whoever comes back by keyboard go on where they left it. */
export function ScreenPlace({ children, holdsStack }: ScreenPlaceProps) {
  useKeyboardPlace();
  if (holdsStack) return children;
  return (
    <View {...MAIN} style={styles.screen}>
      {children}
    </View>
  );
}

function useKeyboardPlace() {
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
}

const MAIN = accessibilityProps({ role: 'main' });

const styles = StyleSheet.create({ screen: { flex: 1 } });

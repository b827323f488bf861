import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { findTitle } from '@/ui/accessibility/findTitle.web';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { rescueFocus } from '@/ui/accessibility/rescueFocus.web';
import { nameWindowAfter } from './windowTitle';

type ScreenPlaceProps = { children: ReactNode; holdsStack: boolean };

/** Makes the screen the page's main part, and leads keyboard and screen reader into it. */
export function ScreenPlace({ children, holdsStack }: ScreenPlaceProps) {
  useKeyboardPlace();
  if (holdsStack) return children;
  return (
    <View {...MAIN} style={styles.screen}>
      {children}
    </View>
  );
}

rescueFocus();

/** What lies above the screens, such as a sheet or a toast, is gone by the time the customer comes back. */
let lastInScreens: Element | null = null;
document.addEventListener('focusin', ({ target }) => {
  const element = target as Element;
  if (element.closest('main, [role=banner], [role=navigation]')) lastInScreens = element;
});

/** Who comes back goes on where they left the screen; who comes for the first time begins at its title. */
function useKeyboardPlace() {
  const navigation = useNavigation();
  useEffect(() => {
    let place: Element | null = null;
    const stopListening = [
      navigation.addListener('blur', () => {
        place = lastInScreens;
      }),
      navigation.addListener('focus', () => {
        nameWindow();
        leadFocusTo(place);
      }),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [navigation]);
}

/** So often the title is looked for, ten times a second: on a slow connection the screen has still to come. */
const ATTEMPTS = 300;
let naming: ReturnType<typeof setInterval> | undefined;

function nameWindow() {
  clearInterval(naming);
  let attempts = 0;
  naming = setInterval(() => {
    const greeting = document.querySelector('[aria-modal="true"]');
    const name = greeting ? greeting.ariaLabel : findTitle()?.textContent;
    nameWindowAfter(name ?? '');
    // It lies over the screen for as long as it is read.
    if (greeting) return;
    attempts += 1;
    if (name || attempts === ATTEMPTS) clearInterval(naming);
  }, 100);
}

const MAIN = accessibilityProps({ role: 'main' });

const styles = StyleSheet.create({ screen: { flex: 1 } });

import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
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

/** Who comes back goes on where they left the screen; who comes for the first time begins at its title. */
function useKeyboardPlace() {
  const navigation = useNavigation();
  useEffect(() => {
    let place: Element | null = null;
    const stopListening = [
      navigation.addListener('blur', () => {
        place = document.activeElement;
      }),
      navigation.addListener('focus', () => {
        nameWindow();
        // A page that was only just loaded is read from its top.
        if (navigator.userActivation?.hasBeenActive) leadFocusTo(place);
      }),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [navigation]);
}

/** By then a screen has slid in, and its code has come. */
const PATIENCE = 5_000;

/** One for all screens: a nested one and those around it appear together. */
let search: ReturnType<typeof setInterval> | undefined;
const endSearch = () => clearInterval(search);

/** The control that opened the screen keeps the focus until its own screen is gone. */
function leadFocusTo(place: Element | null) {
  endSearch();
  const end = Date.now() + PATIENCE;
  search = setInterval(() => {
    if (isFocusLost()) {
      focus(place);
      if (isFocusLost()) focus(findTitle());
      if (!isFocusLost()) endSearch();
    }
    if (Date.now() > end) endSearch();
  }, 50);
  // From then on the customer leads.
  document.addEventListener('keydown', endSearch, { capture: true, once: true });
}

let naming: ReturnType<typeof setInterval> | undefined;

function nameWindow() {
  clearInterval(naming);
  const end = Date.now() + PATIENCE;
  naming = setInterval(() => {
    const name = findTitle()?.textContent;
    if (name) nameWindowAfter(name);
    if (name || Date.now() > end) clearInterval(naming);
  }, 100);
}

const isFocusLost = () =>
  document.activeElement === null || document.activeElement === document.body;

const focus = (element: Element | null | undefined) =>
  element instanceof HTMLElement && element.focus({ preventScroll: true });

/** Of the screen in front: the covered ones are still in the page, unseen. */
function findTitle() {
  const titles = [...document.querySelectorAll<HTMLElement>('main h1, [role=banner] h1')];
  const title = titles.findLast(({ offsetParent }) => offsetParent !== null);
  if (title) {
    title.tabIndex = -1;
    title.style.outline = 'none';
  }
  return title;
}

const MAIN = accessibilityProps({ role: 'main' });

const styles = StyleSheet.create({ screen: { flex: 1 } });

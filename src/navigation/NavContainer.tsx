import {
  findFocusedRoute,
  LinkingContext,
  NavigationContainer,
  type NavigationState,
} from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useMemo, useRef } from 'react';
import { enableScreens } from 'react-native-screens';
import { followScreens, useBrowserHistory } from './browserHistory';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import { NESTED_STACKS } from './manifest';
import { LOGGED_IN_APP_NAVIGATOR } from './routes';
import { completeFront } from './screenHistory';
import { useNavTheme } from './useNavTheme';
import { DOCUMENT_TITLE } from './windowTitle';

// Without it a browser keeps covered screens in the page, where the keyboard and searches still find them.
enableScreens(true);

type NavContainerProps = Omit<ComponentProps<typeof NavigationContainer>, 'ref' | 'theme'> & {
  children: ReactNode;
  /** Counts the screen that the customer has come to. Nobody waits for it. */
  trackScreen?: (state: NavigationState) => unknown;
  /** Lets crash reports say on which screen they happened. */
  registerContainer?: (container: typeof UNSAFE_NAV_REF_STATIC) => void;
};

/** Its screens are still on their way, and what lies below them is no page that anybody has opened. */
const isStack = (name: string) => name in NESTED_STACKS || name === LOGGED_IN_APP_NAVIGATOR;

/** The one container around all screens. */
export function NavContainer({
  trackScreen,
  registerContainer,
  linking,
  onReady,
  onStateChange,
  children,
  ...props
}: NavContainerProps) {
  const theme = useNavTheme();
  const links = useMemo(() => ({ options: linking }), [linking]);
  const seen = useRef<{ name?: string; params?: string | null }>({});

  return (
    <NavigationContainer<ReactNavigation.RootParamList>
      documentTitle={DOCUMENT_TITLE}
      // A screen is found wherever it is open, also in the stacks below the caller's.
      navigationInChildEnabled
      {...useBrowserHistory(linking)}
      {...props}
      ref={UNSAFE_NAV_REF_STATIC}
      theme={theme}
      onReady={() => {
        // `null` equals no screen's parameters: the first change counts, wherever it leads.
        seen.current = { name: UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.name, params: null };
        followScreens();
        registerContainer?.(UNSAFE_NAV_REF_STATIC);
        onReady?.();
      }}
      onStateChange={(state) => {
        followScreens();
        // The browser's way forward opens whole stacks, which the library leaves out until something else changes.
        const screens =
          state && (completeFront(state, UNSAFE_NAV_REF_STATIC.getState()) as NavigationState);
        const route = screens && findFocusedRoute(screens);
        const current = { name: route?.name, params: JSON.stringify(route?.params) };
        const isNew = current.name !== seen.current.name || current.params !== seen.current.params;
        if (screens && current.name && isNew && !isStack(current.name)) {
          seen.current = current;
          void trackScreen?.(screens);
        }
        onStateChange?.(state);
      }}
    >
      <LinkingContext value={links as never}>{children}</LinkingContext>
    </NavigationContainer>
  );
}

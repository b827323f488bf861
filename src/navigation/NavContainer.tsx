import {
  NavigationContainer,
  type NavigationState,
  type Route as ShownRoute,
} from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { enableScreens } from 'react-native-screens';
import { browserHistory, keepScreensForReload, readScreensBeforeReload } from './browserTab';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import { useNavTheme } from './useNavTheme';

// Without it a browser keeps covered screens in the page, where the keyboard and searches still find them.
enableScreens(true);

type NavContainerProps = Omit<ComponentProps<typeof NavigationContainer>, 'ref' | 'theme'> & {
  children: ReactNode;
  /** Counts the screen that the customer has come to. Nobody waits for it. */
  trackScreen?: (state: NavigationState) => unknown;
  /** Lets crash reports say on which screen they happened. */
  registerContainer?: (container: typeof UNSAFE_NAV_REF_STATIC) => void;
};

/** The one container around all screens. */
export function NavContainer({
  trackScreen,
  registerContainer,
  onReady,
  onStateChange,
  ...props
}: NavContainerProps) {
  const theme = useNavTheme();
  const [initialState] = useState(readScreensBeforeReload);
  const seen = useRef<{ name?: string; params?: string }>({});

  return (
    <NavigationContainer<ReactNavigation.RootParamList>
      documentTitle={DOCUMENT_TITLE}
      linking={browserHistory}
      initialState={initialState}
      // A screen is found wherever it is open, also in the stacks below the caller's.
      navigationInChildEnabled
      {...props}
      ref={UNSAFE_NAV_REF_STATIC}
      theme={theme}
      onReady={() => {
        seen.current = { name: UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.name };
        keepScreensForReload(UNSAFE_NAV_REF_STATIC.getRootState);
        registerContainer?.(UNSAFE_NAV_REF_STATIC);
        onReady?.();
      }}
      onStateChange={(state) => {
        const route: ShownRoute<string> | undefined = UNSAFE_NAV_REF_STATIC.getCurrentRoute();
        const current = { name: route?.name, params: JSON.stringify(route?.params) };
        const isNew = current.name !== seen.current.name || current.params !== seen.current.params;
        if (state && current.name && isNew) {
          seen.current = current;
          void trackScreen?.(state);
        }
        onStateChange?.(state);
      }}
    />
  );
}

const APP_NAME = 'Yelto';

const DOCUMENT_TITLE = {
  formatter: (options?: { title?: string }) =>
    options?.title ? `${options.title} · ${APP_NAME}` : APP_NAME,
};

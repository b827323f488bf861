import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { type ReactNode, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { persistOptions } from '@/app/cache/persistence';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { ErrorBoundary } from '@/app/errors/ErrorBoundary';
import { AppLanguageProvider } from '@/app/language/AppLanguageProvider';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { prefetchScreens } from '@/navigation/prefetch';
import { LOGGED_IN_APP_NAVIGATOR } from '@/navigation/routes';
import { setPageLanguage } from '@/platform/pageLanguage';
import { useStatusBar } from '@/theme/statusBar';
import { StatusBarBackground } from '@/theme/StatusBarBackground';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ChangeSender } from './ChangeSender';
import { LastResort } from './LastResort';
import { AppStoreProviders, EncryptedStoreProvider, StoreProvider } from './storeGates';

type Props = { children?: ReactNode };

/** Everything that the start itself needs: state, texts, server, cache and looks. */
export function AppProviders({ children }: Props) {
  const { setStatusBarToDefault } = useStatusBar();
  useEffect(setStatusBarToDefault, [setStatusBarToDefault]);
  return (
    <EncryptedStoreProvider>
      <AppStoreProviders>
        <StoreProvider>
          <FirstScreenPrefetch />
          <AppLanguageProvider>
            <ErrorBoundary FallBack={LastResort}>
              <LanguageAwareComponents>{children}</LanguageAwareComponents>
            </ErrorBoundary>
          </AppLanguageProvider>
        </StoreProvider>
      </AppStoreProviders>
    </EncryptedStoreProvider>
  );
}

/** The code of the first screen comes together with the texts; that of the login screen is there. */
function FirstScreenPrefetch() {
  useEffect(() => {
    if (!isLoggedIn(useEncryptedStore.getState())) return;
    prefetchScreens([LOGGED_IN_APP_NAVIGATOR, 'HOME_NAVIGATOR']);
  }, []);
  return null;
}

function LanguageAwareComponents({ children }: Props) {
  const { appLanguage } = useAppLanguage();
  useEffect(() => setPageLanguage(appLanguage), [appLanguage]);
  return (
    <GraphQLClientProvider language={appLanguage}>
      <PersistQueryClientProvider client={UNSAFE_QUERY_CLIENT_REF} persistOptions={persistOptions}>
        <ChangeSender />
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <ThemeProvider>
            <StatusBar />
            {children}
            <StatusBarBackground />
          </ThemeProvider>
        </SafeAreaProvider>
      </PersistQueryClientProvider>
    </GraphQLClientProvider>
  );
}

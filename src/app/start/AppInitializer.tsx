import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLanguageUpdateEffect } from '@/app/language/useAppLanguageUpdateEffect';
import { useAppOpenedFeature } from '@/app/store/useUi';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { Tracing } from '@/identity/tracing/tracing';
import { prefetchScreens } from '@/navigation/prefetch';
import { LOGIN } from '@/navigation/routes';
import { hideSplashScreen } from '@/platform/splashScreen';
import { loadFonts } from '@/theme/loadFonts';
import { startServices } from './startServices';

// The letters come while the rest gets ready.
const fonts = loadFonts();

/** Holds the screens back until the outside services have started, and then uncovers them. */
export function AppInitializer({ children }: { children?: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  const { appOpened } = useAppOpenedFeature();
  useAppLanguageUpdateEffect();
  useEffect(appOpened, [appOpened]);
  useEffect(() => {
    if (!isLoggedIn(useEncryptedStore.getState())) prefetchScreens([LOGIN]);
    // Whatever fails, the customer gets the app.
    const services = startServices().catch((error) => Tracing.traceException(error));
    void Promise.all([services, fonts]).then(() => setIsReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <View style={styles.app} onLayout={hideSplashScreen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });

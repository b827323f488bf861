import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLanguageUpdateEffect } from '@/app/language/useAppLanguageUpdateEffect';
import { useAppOpenedFeature } from '@/app/store/useUi';
import { Tracing } from '@/identity/tracing/tracing';
import { hideSplashScreen } from '@/platform/splashScreen';
import { loadFonts } from '@/theme/loadFonts';
import { fetchConfiguration, startServices } from './startServices';

// Both come while the app restores its state and fetches its texts.
const fonts = loadFonts();
const configuration = fetchConfiguration();

/** Holds the screens back until the outside services have started, and then uncovers them. */
export function AppInitializer({ children }: { children?: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  const { appOpened } = useAppOpenedFeature();
  useAppLanguageUpdateEffect();
  useEffect(appOpened, [appOpened]);
  useEffect(() => {
    // Whatever fails, the customer gets the app.
    const services = startServices(configuration).catch((error) => Tracing.traceException(error));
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

import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { InternetStatusProvider } from '@/app/internet/InternetStatusProvider';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { Tracing } from '@/identity/tracing/tracing';
import { crashReporter } from '@/platform/crashReporter';
import { KeyboardProvider } from '@/ui/keyboard/keyboardController';
import { AppInitializer } from './AppInitializer';
import { AppProviders } from './AppProviders';
import { AppScreens } from './AppScreens';
import { connectFeatures } from './connectFeatures';

connectFeatures();
void Tracing.init({ appInstanceID: getAppInstanceID() });

/** The whole app. What stands further out is there before what stands further in, and outlives it. */
export const NotificareApp = crashReporter.wrap(() => (
  <GestureHandlerRootView style={styles.app}>
    <KeyboardProvider>
      <InternetStatusProvider>
        <AppProviders>
          <AppInitializer>
            <AppScreens />
          </AppInitializer>
        </AppProviders>
      </InternetStatusProvider>
    </KeyboardProvider>
  </GestureHandlerRootView>
));

const styles = StyleSheet.create({ app: { flex: 1 } });

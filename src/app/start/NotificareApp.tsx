import { StyleSheet } from 'react-native';
import { InternetStatusProvider } from '@/app/internet/InternetStatusProvider';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { Tracing } from '@/identity/tracing/tracing';
import { crashReporter } from '@/platform/crashReporter';
import { GestureRoot } from '@/ui/gestures';
import { KeyboardProvider } from '@/ui/keyboard/keyboardController';
import { AppInitializer } from './AppInitializer';
import { AppProviders } from './AppProviders';
import { AppScreens } from './AppScreens';
import { connectFeatures } from './connectFeatures';

connectFeatures();
void Tracing.init({ appInstanceID: getAppInstanceID() });

/** The whole app. What stands further out is there before what stands further in, and outlives it. */
export const NotificareApp = crashReporter.wrap(() => (
  <GestureRoot style={styles.app}>
    <KeyboardProvider>
      <InternetStatusProvider>
        <AppProviders>
          <AppInitializer>
            <AppScreens />
          </AppInitializer>
        </AppProviders>
      </InternetStatusProvider>
    </KeyboardProvider>
  </GestureRoot>
));

const styles = StyleSheet.create({ app: { flex: 1 } });

/*
 * Registers the screens, waits for the fonts and then nests the providers around the navigation,
 * whose root follows the sign-in state.
 */
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { InternetStatusProvider } from '@/app/internet/InternetStatusProvider';
import { AppLanguageProvider } from '@/app/language/AppLanguageProvider';
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { NavContainer } from '@/navigation/NavContainer';
import { findScreen } from '@/navigation/registry';
import { AuthNavigator, LoggedInNavigator } from '@/navigation/rootNavigators';
import { LOGIN } from '@/navigation/routes';
import { loadFonts } from '@/theme/loadFonts';
import { registerAllScreens } from './screens';

// Runs as the module loads, before the first render, because `NavRoot` asks the registry whether
// there is a login screen.
registerAllScreens();

export function App() {
  const [hasFonts, setHasFonts] = useState(false);
  useEffect(() => {
    void loadFonts().then(() => setHasFonts(true));
  }, []);
  // Stands after the hooks, which React needs in the same order at each render. Until the fonts
  // are there, neither providers nor navigators are mounted.
  if (!hasFonts) return null;

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <InternetStatusProvider>
          <AppLanguageProvider>
            <NavContainer>
              <NavRoot />
            </NavContainer>
          </AppLanguageProvider>
        </InternetStatusProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

function NavRoot() {
  // Read here and not in `App`, so that signing in or out swaps the navigator without rendering
  // the providers above it again.
  const isLoggedIn = useIsLoggedIn();
  // Nobody can sign in before there is a screen for it.
  return isLoggedIn || !findScreen(LOGIN) ? <LoggedInNavigator /> : <AuthNavigator />;
}

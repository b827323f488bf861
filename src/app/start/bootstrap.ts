import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { keepSplashScreen } from '@/platform/splashScreen';
import { Root } from './Root';

const APP = { name: 'zozuraruruvaza' };

keepSplashScreen();

/** Phones ask for the app by its own name or, in shells that Expo has made, by Expo's; browsers get it at once. */
export function bootstrap(): void {
  AppRegistry.registerComponent(APP.name, () => Root);
  registerRootComponent(Root);
}

/*
 * Ties the route names of the onboarding to their screens and declares which parameters two of
 * them take. Apart from the login, screens are loaded when they are needed; RegisterFrame is
 * imported directly.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';
import { LoginScreen } from './login/LoginScreen';
import { RegisterFrame } from './registration/RegisterFrame';

/**
 * Adds to the interface of that module, so that navigate calls are type-checked. REGISTER_CARD can
 * be opened without parameters, REGISTER_CARD_INFO not without a cardNumber.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    REGISTER_CARD: { errorQRCode?: boolean } | undefined;
    REGISTER_CARD_INFO: { cardNumber: string; barcodeScanned?: boolean };
  }
}

/**
 * The keys are the names that navigate is called with, so a renamed key needs its callers changed
 * too.
 */
export const screens: FeatureScreens = {
  screens: {
    // The first that a new customer sees comes with the start.
    LOGIN: LoginScreen,
    REGISTER: lazyScreen(() =>
      import('./registration/RegisterScreen').then((file) => file.RegisterScreen),
    ),
    REGISTER_CARD: lazyScreen(() =>
      import('./registration/RegisterCardScreen').then((file) => file.RegisterCardScreen),
    ),
    REGISTER_CARD_INFO: lazyScreen(() =>
      import('./registration/RegisterCardInfoScreen').then((file) => file.RegisterCardInfoScreen),
    ),
    REGISTER_WITH_BARCODE_SCANNER: lazyScreen(() =>
      import('./registration/RegisterWithBarcodeScanner').then(
        (file) => file.RegisterWithBarcodeScanner,
      ),
    ),
  },
  frames: { RegisterNavigator: RegisterFrame },
};

/** Stands in the place of the whole app until its language is known. */
export const LanguageOnboarding = lazyScreen(() =>
  import('./language/OnboardingLanguageScreen').then((file) => file.OnboardingLanguageScreen),
);

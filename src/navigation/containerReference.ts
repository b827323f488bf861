import { createNavigationContainerRef } from '@react-navigation/native';

/**
 * The way to the screens from outside of them. Ask `isReady()` where the app may still be starting.
 * Inside a screen `useNavigation` is the better choice: it knows where it stands.
 */
export const UNSAFE_NAV_REF_STATIC = createNavigationContainerRef();

import { Appearance } from 'react-native';

/** Keyboards, alerts and pickers of the system are dark only where the app may be dark as well. */
export const allowDarkSystemColors = (isAllowed: boolean): void =>
  Appearance.setColorScheme(isAllowed ? 'auto' : 'light');

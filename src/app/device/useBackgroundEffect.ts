import { createAppStateEffect } from './createAppStateEffect';

/** The other half of `useForegroundEffect`: runs when the app leaves the foreground. */
export const useBackgroundEffect = createAppStateEffect('inactive', 'background');

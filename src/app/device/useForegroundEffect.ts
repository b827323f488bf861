import { createAppStateEffect } from './createAppStateEffect';

/** Like `useEffect`, but only while the app is in the foreground: its cleanup runs when the app leaves it. */
export const useForegroundEffect = createAppStateEffect('active');

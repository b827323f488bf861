import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Wait for it before the first screen. It never fails: without our fonts the system's stand in. */
export const loadFonts = (): Promise<void> => loadAsync(fontFiles).catch(() => undefined);

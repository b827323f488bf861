import { useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Whether the app is in the foreground ("active"). */
export const AppLifecycle = {
  addEventListener: (type: 'change', listener: (state: AppStateStatus) => void) =>
    AppState.addEventListener(type, listener),
  get currentState(): AppStateStatus {
    return (AppState.currentState ?? 'unknown') as AppStateStatus;
  },
  get isAvailable(): boolean {
    return AppState.isAvailable;
  },
};

/** Tells of each change. Returns how to stop. */
export function followAppState(tell: (state: AppStateStatus) => void): () => void {
  const subscription = AppLifecycle.addEventListener('change', tell);
  return () => subscription.remove();
}

export const useAppLifecycle = (): AppStateStatus =>
  useSyncExternalStore(followAppState, () => AppLifecycle.currentState);

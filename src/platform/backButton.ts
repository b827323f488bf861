import { BackHandler } from 'react-native';

/**
 * The system's way back; in the browser the Escape key. The last to follow is asked first, and whoever
 * returns true has handled it. Returns how to stop.
 */
export function followBackButton(handle: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => subscription.remove();
}

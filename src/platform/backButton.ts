import { BackHandler } from 'react-native';

/** True says that the press has been used up, "stays" that nothing closes: the browser may still lead out of the app. */
export type BackAnswer = boolean | 'stays';

/**
 * The system's way back; in the browser the Escape key. The last to follow is asked first, and whoever
 * doesn't return false has handled it. Returns how to stop.
 */
export function followBackButton(handle: () => BackAnswer): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => Boolean(handle()));
  return () => subscription.remove();
}

import { AccessibilityInfo } from 'react-native';
import { followScreenReader } from '@/platform/screenReader';
import { useA11yStore } from './useA11yStore';

const setReduceMotion = (reduceMotionEnabled: boolean) =>
  useA11yStore.setState({ reduceMotionEnabled });

/** Run once at start; nothing waits for it. The subscriptions last as long as the app runs. */
export function initializeA11y() {
  AccessibilityInfo.addEventListener('reduceMotionChanged', setReduceMotion);
  AccessibilityInfo.isReduceMotionEnabled().then(setReduceMotion, () => undefined);

  followScreenReader((screenReaderEnabled) => useA11yStore.setState({ screenReaderEnabled }));
}

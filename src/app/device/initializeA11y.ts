/*
 * Fills the accessibility store at start and keeps it up to date, and starts the helpers for
 * keyboard focus and reading aloud.
 */
import { AccessibilityInfo } from 'react-native';
import { keepFocusInSight } from '@/platform/keyboardFocus';
import { readArrivalsAloud } from '@/platform/readAloud';
import { followScreenReader } from '@/platform/screenReader';
import { useA11yStore } from './useA11yStore';

const setReduceMotion = (reduceMotionEnabled: boolean) =>
  useA11yStore.setState({ reduceMotionEnabled });

/** Called once at start, which doesn't wait for the answers. */
export function initializeA11y(): void {
  // A failed question leaves the setting absent, which counts as off.
  AccessibilityInfo.isReduceMotionEnabled().then(setReduceMotion, () => {});
  // The subscription isn't kept, so a second call would add another listener.
  AccessibilityInfo.addEventListener('reduceMotionChanged', setReduceMotion);
  keepFocusInSight();
  readArrivalsAloud();
  followScreenReader((screenReaderEnabled) => useA11yStore.setState({ screenReaderEnabled }));
}

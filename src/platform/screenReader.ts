import { AccessibilityInfo } from 'react-native';

/** Tells whether a screen reader runs: now, and whenever that changes. */
export function followScreenReader(tell: (isOn: boolean) => void): void {
  AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  AccessibilityInfo.isScreenReaderEnabled().then(tell, () => undefined);
}

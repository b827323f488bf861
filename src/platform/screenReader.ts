import { AccessibilityInfo } from 'react-native';

/** Tells whether a screen reader runs: now, and whenever that changes. */
export function followScreenReader(tell: (isOn: boolean) => void): void {
  AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  isScreenReaderOn().then(tell, () => undefined);
}

export const isScreenReaderOn = (): Promise<boolean> => AccessibilityInfo.isScreenReaderEnabled();

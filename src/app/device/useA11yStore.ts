import { create } from 'zustand';

type AccessibilityState = {
  /** Absent until the device has answered, which counts as off. */
  reduceMotionEnabled?: boolean;
  screenReaderEnabled?: boolean;
};

export const useA11yStore = create<AccessibilityState>(() => ({}));

import { create } from 'zustand';

/** Absent until the device has answered, which counts as off. */
export type A11yState = { reduceMotionEnabled?: boolean; screenReaderEnabled?: boolean };

/** How the customer has set up the device. Lives as long as the app. */
export const useA11yStore = create<A11yState>(() => ({}));

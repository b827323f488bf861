import { accessibilityProps } from './accessibilityProps';

/** Leaves out decoration and all that is in it: spread it onto a plain view or image. Each platform has its own word. */
export const HIDDEN_FROM_SCREEN_READERS = accessibilityProps({
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const);

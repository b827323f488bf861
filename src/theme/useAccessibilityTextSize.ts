import { useMemo } from 'react';
import { useFontScale } from './fontScale';

export type AccessibilityTextSize = {
  fontScale: number;
  isLargeTextUser: boolean;
  isMediumTextUser: boolean;
  isSmallTextUser: boolean;
};

/** Tells which of three groups the customer's text size falls into; layouts turn into a column for large texts. */
export function useAccessibilityTextSize(): AccessibilityTextSize {
  const fontScale = useFontScale();
  return useMemo(
    () => ({
      fontScale,
      isLargeTextUser: fontScale > 1.5,
      isMediumTextUser: fontScale >= 1 && fontScale <= 1.5,
      isSmallTextUser: fontScale < 1,
    }),
    [fontScale],
  );
}

import { useFontScale } from './fontScale';

export type AccessibilityTextSize = Readonly<{
  fontScale: number;
  isLargeTextUser: boolean;
  isMediumTextUser: boolean;
  isSmallTextUser: boolean;
}>;

const textSizes = new Map<number, AccessibilityTextSize>();

/** The same record each time: the size is the device's, not a component's own. */
function describeFontScale(fontScale: number): AccessibilityTextSize {
  const textSize = textSizes.get(fontScale) ?? {
    fontScale,
    isLargeTextUser: fontScale > 1.5,
    isMediumTextUser: fontScale >= 1 && fontScale <= 1.5,
    isSmallTextUser: fontScale < 1,
  };
  textSizes.set(fontScale, textSize);
  return textSize;
}

/** Tells which of three groups the customer's text size falls into; layouts turn into a column for large texts. */
export const useAccessibilityTextSize = () => describeFontScale(useFontScale());

import { useCallback, type ReactNode } from 'react';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';

/** The line limit that means no limit. */
export const INFINITE_NUMBER_OF_LINES = 0;

/** Texts that are cut to some lines run to their full length for customers with a very large font. */
export function useAccessibilityHelpers() {
  const { isLargeTextUser } = useAccessibilityTextSize();
  const accessibleNumberOfLines = useCallback(
    (numberOfLines: number) => (isLargeTextUser ? INFINITE_NUMBER_OF_LINES : numberOfLines),
    [isLargeTextUser],
  );
  return { accessibleNumberOfLines };
}

/** Leaves decoration out for customers with a very large font, who need the room for words. */
export function A11yLargeTextGate({ children }: { children?: ReactNode }) {
  return useAccessibilityTextSize().isLargeTextUser ? null : children;
}

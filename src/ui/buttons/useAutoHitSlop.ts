import { useCallback, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The smallest area that a finger hits with ease. */
export const MINIMUM_TOUCH_TARGET = 48;

const missing = (size: number) => Math.max(MINIMUM_TOUCH_TARGET - size, 0) / 2;

/** Grows the area in which a small view can be pressed: spread the result onto a touchable view. */
export function useAutoHitSlop() {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setSize((size) =>
      size.width === layout.width && size.height === layout.height
        ? size
        : { width: layout.width, height: layout.height },
    );
  }, []);

  return useMemo(() => {
    const horizontal = missing(width);
    const vertical = missing(height);
    return {
      hitSlop: { left: horizontal, right: horizontal, top: vertical, bottom: vertical },
      onLayout,
    };
  }, [width, height, onLayout]);
}

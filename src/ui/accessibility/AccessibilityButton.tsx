import { useA11yStore } from '@/app/device/useA11yStore';
import { PressableArea, type PressableAreaProps } from '../buttons/PressableArea';

/** A control for screen readers alone: it takes no room and exists only while one is running. */
export function AccessibilityButton(props: PressableAreaProps) {
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled);
  if (!isScreenReaderOn) return null;
  return (
    <PressableArea
      accessible
      accessibilityRole="button"
      testID="accessibilityButton"
      style={{ width: 1, height: 1 }}
      {...props}
    />
  );
}

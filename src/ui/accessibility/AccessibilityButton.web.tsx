import { PressableArea, type PressableAreaProps } from '../buttons/PressableArea';

/** A page can't ask whether a screen reader is running: the control is always there, but not on the keyboard's way. */
export function AccessibilityButton(props: PressableAreaProps) {
  return (
    <PressableArea
      accessibilityRole="button"
      testID="accessibilityButton"
      tabIndex={-1}
      style={{ position: 'absolute', width: 1, height: 1, opacity: 0 }}
      {...props}
    />
  );
}

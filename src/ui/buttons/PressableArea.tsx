import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { useAutoHitSlop } from './useAutoHitSlop';

export type PressableAreaProps = ComponentProps<typeof Pressable> & {
  /** Controls inside have to stay within reach of the keyboard: a browser's button would swallow them. */
  containsControls?: boolean;
};

/** What can be pressed, without any look: a touch area of a finger's size, and the keyboard in the browser. */
export function PressableArea({
  containsControls: _containsControls,
  ...props
}: PressableAreaProps) {
  return <Pressable {...useAutoHitSlop()} {...props} />;
}

import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { useSeenPress } from '../presses/blindPresses';
import { useAutoHitSlop } from './useAutoHitSlop';

export type PressableAreaProps = ComponentProps<typeof Pressable> & {
  /** Grows the area that can be pressed to the size of a finger, however small the view is. */
  fingerSized?: boolean;
  /** Controls inside have to stay within reach of the keyboard: a browser's button would swallow them. */
  containsControls?: boolean;
};

/** What can be pressed, without any look of its own. In the browser it adds what is missing there: roles, keys, hit area. */
export function PressableArea({
  fingerSized,
  containsControls: _containsControls,
  ...props
}: PressableAreaProps) {
  const onPress = useSeenPress(props.onPress);
  return fingerSized ? (
    <FingerSizedArea {...props} onPress={onPress} />
  ) : (
    <Pressable {...props} onPress={onPress} />
  );
}

function FingerSizedArea(props: PressableAreaProps) {
  return <Pressable {...useAutoHitSlop()} {...props} />;
}

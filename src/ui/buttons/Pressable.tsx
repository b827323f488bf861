import { memo } from 'react';
import { PressableArea, type PressableAreaProps } from './PressableArea';

/** Makes any content pressable: it dims while it is pressed and can be hit with a thumb, however small it is. */
export const Pressable = memo(function Pressable({ style, ...props }: PressableAreaProps) {
  return (
    <PressableArea
      fingerSized
      {...props}
      style={(state) => [
        { opacity: state.pressed ? 0.8 : 1 },
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  );
});

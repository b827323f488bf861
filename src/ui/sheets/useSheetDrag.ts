import { GestureStateManager, State, usePanGesture } from 'react-native-gesture-handler';
import { cancelAnimation, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SheetMotion } from './useSheetMotion';

/** How far a finger may tremble. */
const SLOP = 8;

type DragOptions = {
  isEnabled: boolean;
  /** Over a scrolled content the finger scrolls; from its top on it drags the sheet. */
  scrollTop?: SharedValue<number>;
};

export type SheetDrag = ReturnType<typeof useSheetDrag>;

/** Moves the sheet with the finger, on the thread that draws. */
export function useSheetDrag(
  { offset, height, release }: SheetMotion,
  { isEnabled, scrollTop }: DragOptions,
) {
  const touch = useSharedValue({ x: 0, y: 0 });
  const start = useSharedValue(0);

  return usePanGesture({
    enabled: isEnabled,
    manualActivation: true,
    onTouchesDown({ allTouches: [finger] }) {
      'worklet';
      if (finger) touch.set({ x: finger.absoluteX, y: finger.absoluteY });
    },
    onTouchesMove({ allTouches: [finger], handlerTag, state }) {
      'worklet';
      if (!finger || state !== State.BEGAN) return;
      const across = finger.absoluteX - touch.get().x;
      const down = finger.absoluteY - touch.get().y;
      if (Math.max(Math.abs(across), Math.abs(down)) < SLOP) return;
      const canMove = down > 0 ? !scrollTop || scrollTop.get() <= 0 : offset.get() > 0;
      if (Math.abs(down) > Math.abs(across) && canMove) GestureStateManager.activate(handlerTag);
      else GestureStateManager.fail(handlerTag);
    },
    onActivate() {
      'worklet';
      cancelAnimation(offset);
      start.set(offset.get());
    },
    onUpdate({ translationY }) {
      'worklet';
      offset.set(Math.min(height.get(), Math.max(0, start.get() + translationY)));
    },
    onDeactivate({ velocityY }) {
      'worklet';
      scheduleOnRN(release, velocityY);
    },
  });
}

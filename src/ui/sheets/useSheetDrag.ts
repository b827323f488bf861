import { useCallback } from 'react';
import { GestureStateManager, State, usePanGesture } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useNoPressAfterDrag } from '../swipe/useNoPressAfterDrag';
import type { SheetMotion } from './useSheetMotion';

/** How far a finger may tremble. */
const SLOP = 8;
/** In milliseconds: who holds the sheet that long before letting go doesn't throw it. */
const STANDSTILL = 80;

export type SheetDrag = ReturnType<typeof useSheetDrag>;

/** Moves the sheet with the finger, on the thread that draws. */
export function useSheetDrag({ offset, height, release }: SheetMotion, isEnabled: boolean) {
  const touch = useSharedValue({ x: 0, y: 0, isOnHeader: false });
  const start = useSharedValue({ offset: 0, time: 0 });
  /** How far the finger has dragged the sheet, until it lets go. */
  const dragged = useSharedValue(0);
  const lastMove = useSharedValue(0);
  /** Over a scrolled content the finger scrolls; by its header the sheet can always be dragged. */
  const scrollTop = useSharedValue(0);
  const headerHeight = useSharedValue(0);

  const letGo = useCallback(
    (velocity: number) => {
      release(velocity);
      // The browser's click belongs to the drag as well.
      setTimeout(() => dragged.set(0));
    },
    [dragged, release],
  );

  const gesture = usePanGesture({
    enabled: isEnabled,
    manualActivation: true,
    onTouchesDown({ allTouches: [finger] }) {
      'worklet';
      if (!finger) return;
      const isOnHeader = finger.y < headerHeight.get();
      touch.set({ x: finger.absoluteX, y: finger.absoluteY, isOnHeader });
    },
    onTouchesMove({ allTouches: [finger], handlerTag, state }) {
      'worklet';
      if (!finger || state !== State.BEGAN) return;
      const { x, y, isOnHeader } = touch.get();
      const across = Math.abs(finger.absoluteX - x);
      const down = finger.absoluteY - y;
      if (Math.max(across, Math.abs(down)) < SLOP) return;
      const canMove = down > 0 ? isOnHeader || scrollTop.get() <= 0 : offset.get() > 0;
      if (Math.abs(down) > across && canMove) GestureStateManager.activate(handlerTag);
      else GestureStateManager.fail(handlerTag);
    },
    onActivate() {
      'worklet';
      cancelAnimation(offset);
      start.set({ offset: offset.get(), time: Date.now() });
    },
    onUpdate({ translationY }) {
      'worklet';
      dragged.set(translationY);
      lastMove.set(Date.now());
      offset.set(Math.min(height.get(), Math.max(0, start.get().offset + translationY)));
    },
    onDeactivate({ velocityY, translationY }) {
      'worklet';
      const now = Date.now();
      const isHeld = now - lastMove.get() > STANDSTILL;
      // A browser that is busy hears too little of the finger to know its speed at the end.
      const meanVelocity = (1000 * translationY) / Math.max(1, now - start.get().time);
      scheduleOnRN(letGo, isHeld ? 0 : velocityY || meanVelocity);
    },
  });
  return { gesture, scrollTop, headerHeight, content: useNoPressAfterDrag(dragged) };
}

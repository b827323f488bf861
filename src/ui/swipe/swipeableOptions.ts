import type { ComponentType } from 'react';

/** What one side of a row does when the row is swiped away from it. */
export type SwipeableAction<Param = unknown> = {
  icon: ComponentType;
  backgroundColor: string;
  /** From this distance on, in points, letting go runs the action. */
  triggerThreshold: number;
  /** Runs once the row has left the screen. */
  onAction: (param: Param) => void;
  actionParamObject?: Param;
};

export type SwipeableSpring = {
  mass?: number;
  damping?: number;
  stiffness?: number;
  overshootClamping?: boolean;
  restDisplacementThreshold?: number;
  restSpeedThreshold?: number;
};

export type SwipeableOptions = {
  /** How far the finger goes to the left or right before the row follows. */
  activeOffset?: [left: number, right: number];
  maxPointers?: number;
  iconPopScale?: number;
  /** Each time the finger comes far enough for the action. */
  onHitStep?: () => void;
  animationOptions?: SwipeableSpring;
};

export type MergedSwipeableOptions = Required<Omit<SwipeableOptions, 'onHitStep'>> &
  Pick<SwipeableOptions, 'onHitStep'>;

export const defaultSwipeableAnimationOptions = {
  mass: 1,
  damping: 5,
  stiffness: 100,
  overshootClamping: true,
  restDisplacementThreshold: 0.01,
  restSpeedThreshold: 0.01,
};

export const mergeSwipeableOptions = (options?: SwipeableOptions): MergedSwipeableOptions => ({
  activeOffset: [-20, 20],
  maxPointers: 1,
  iconPopScale: 1.2,
  ...options,
  animationOptions: { ...defaultSwipeableAnimationOptions, ...options?.animationOptions },
});

export function clamp(number: number, min: number, max: number) {
  'worklet';
  return Math.max(min, Math.min(number, max));
}

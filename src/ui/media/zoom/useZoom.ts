/*
 * Holds the zoom in shared values and turns gestures into changes of it. Each change takes one
 * path: read the current values, let zoomAt or move compute an allowed zoom, and write it back
 * with show. The animated styles follow the shared values, so zooming needs no React render. The
 * frame's size has to arrive through onLayout first, as the limits are computed from it.
 */
import { useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { move, WHOLE, zoomAt, type Point, type Size, type Zoom } from './zoom';

/**
 * Never means that these animations run even where the system asks for reduced motion.
 */
const STEP = { duration: 200, reduceMotion: ReduceMotion.Never };

/** How many times larger the picture can get, and gets with a double tap. */
export type ZoomLimits = { largest: number; doubleTap: number };

/** A picture that fingers can pull larger and push around, and that a double tap brings closer and back. */
export function useZoom({ largest, doubleTap }: ZoomLimits) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // With no size yet, the reach in keepInFrame is 0, so an enlarged picture stays centred.
  const frame = useSharedValue<Size>({ width: 0, height: 0 });

  // Memoised so that zoomBy stays the same function between renders; the web wheel listener is
  // attached anew whenever it changes.
  const controls = useMemo(() => {
    const read = (): Zoom => {
      'worklet';
      return { scale: scale.get(), x: x.get(), y: y.get() };
    };
    // During an animation read returns the value in between, so a further step starts from where
    // the picture is seen.
    const show = (zoom: Zoom, isSmooth = false) => {
      'worklet';
      scale.set(isSmooth ? withTiming(zoom.scale, STEP) : zoom.scale);
      x.set(isSmooth ? withTiming(zoom.x, STEP) : zoom.x);
      y.set(isSmooth ? withTiming(zoom.y, STEP) : zoom.y);
    };
    return {
      /** Around the middle, unless told otherwise. */
      zoomBy(factor: number, focus?: Point, isSmooth?: boolean) {
        'worklet';
        const { width, height } = frame.get();
        const middle = { x: width / 2, y: height / 2 };
        show(zoomAt(read(), factor, focus ?? middle, frame.get(), largest), isSmooth);
      },
      moveBy(by: Point, isSmooth?: boolean) {
        'worklet';
        show(move(read(), by, frame.get()), isSmooth);
      },
      showWhole() {
        'worklet';
        show(WHOLE, true);
      },
    };
  }, [frame, largest, scale, x, y]);

  // scaleChange is the factor since the last update, not since the start, so it can be multiplied
  // onto the current scale.
  const pinch = usePinchGesture({
    onUpdate({ scaleChange, focalX, focalY }) {
      'worklet';
      controls.zoomBy(scaleChange, { x: focalX, y: focalY });
    },
  });
  // Moves nothing while the scale is 1, because keepInFrame then returns WHOLE.
  const pan = usePanGesture({
    onUpdate({ changeX, changeY }) {
      'worklet';
      controls.moveBy({ x: changeX, y: changeY });
    },
  });
  const tap = useTapGesture({
    numberOfTaps: 2,
    onActivate(event) {
      'worklet';
      // Anything above 1, even 1.01, goes back to the whole picture. The tap event has x and y of
      // its own and serves as the focus.
      if (scale.get() > 1) controls.showWhole();
      else controls.zoomBy(doubleTap, event, true);
    },
  });

  // The transform moves before it scales, so x and y are distances in the frame: at scale 2, an x
  // of 50 moves the middle by 50, not 100.
  return {
    ...controls,
    gesture: useSimultaneousGestures(pinch, pan, tap),
    pictureStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
    })),
    overlayStyle: useAnimatedStyle(() => ({
      opacity: withTiming(scale.get() > 1 ? 0 : 1, STEP),
    })),
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      frame.set({ width: layout.width, height: layout.height }),
  };
}

export type ZoomControls = Pick<ReturnType<typeof useZoom>, 'zoomBy' | 'moveBy' | 'showWhole'>;

/*
 * Draws a refresh sign over a scroller and moves it by touch events. A touch that begins at the
 * top is kept in `pull`, its way down becomes `distance`, and letting go far enough starts the
 * refresh. From then on the flag of `useRefreshing` holds the sign in place until the refresh has
 * settled.
 */
import { useEffect, useRef, useState, type ReactNode, type TouchEvent } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '../states/ActivityIndicator';
import type { RefreshControlProps } from './RefreshControl';
import { useRefreshing } from './useRefreshing';

/** How far the sign has to come down, at half the speed of the finger. */
const TRIGGER_DISTANCE = 56;
/**
 * Reached when the finger has moved 160; beyond that the sign stays where it is.
 */
const FURTHEST = 80;
/** Before it has gone this far, a finger has no direction. */
const SMALLEST_MOVE = 10;

/** Browsers have no pull to refresh but their own, which loads the whole app again. */
export function RefreshControl({
  onRefresh,
  enabled = true,
  children,
  style,
  progressViewOffset = 0,
}: RefreshControlProps & { children?: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  const { refreshing, onRefresh: refresh } = useRefreshing(onRefresh);
  const area = useRef<ViewInstance>(null);
  // Undefined while the current touch isn't a pull. A ref, since a change here needs no drawing.
  const pull = useRef<{ x: number; y: number; isDecided: boolean }>(undefined);
  const [distance, setDistance] = useState(0);

  // Keeps the browser's own pull from starting along with this one. It runs once, so the scroller
  // has to be there at the first mount.
  useEffect(() => {
    const scroller = findScroller(area.current);
    if (scroller instanceof HTMLElement) scroller.style.overscrollBehaviorY = 'contain';
  }, []);

  const finger = {
    onTouchStart({ touches }: TouchEvent) {
      // An offset below 0, as in a bounce, still counts as the top, and so does a missing
      // scroller.
      const isAtTop = (findScroller(area.current)?.scrollTop ?? 0) <= 0;
      const touch = isAtTop && enabled && !refreshing ? touches[0] : undefined;
      pull.current = touch && { x: touch.clientX, y: touch.clientY, isDecided: false };
    },
    onTouchMove({ touches }: TouchEvent) {
      const touch = touches[0];
      if (!pull.current || !touch) return;
      const across = Math.abs(touch.clientX - pull.current.x);
      const down = touch.clientY - pull.current.y;
      // The direction is decided once for each touch: 12 across and 5 down drops the pull for
      // good, 5 across and 12 down keeps it even if the finger strays later.
      if (!pull.current.isDecided) {
        if (Math.max(across, Math.abs(down)) < SMALLEST_MOVE) return;
        pull.current.isDecided = true;
        // Whoever swipes a row to the side doesn't pull.
        if (across > Math.abs(down)) pull.current = undefined;
      }
      if (pull.current) setDistance(Math.min(Math.max(down / 2, 0), FURTHEST));
    },
    // A finger that came down 112 gives 56 and refreshes; 100 gives 50 and the sign just goes.
    onTouchEnd() {
      if (distance >= TRIGGER_DISTANCE) refresh();
      setDistance(0);
    },
    onTouchCancel: () => setDistance(0),
  } as object;

  // At 28 the sign is half opaque and still 12 above the edge; at 56 it is opaque and 16 below it,
  // without a `progressViewOffset`.
  const shift = refreshing ? TRIGGER_DISTANCE : distance;
  return (
    <View ref={area} {...finger} style={style}>
      {children}
      {shift > 0 && (
        <View
          style={[
            styles.sign,
            { opacity: shift / TRIGGER_DISTANCE, top: progressViewOffset + shift - SIZE },
          ]}
        >
          <ActivityIndicator size="small" animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

/**
 * The sign is drawn after the children, so the first element remains the scroller.
 */
const findScroller = (area: unknown) => (area as HTMLElement | null)?.firstElementChild;

const SIZE = 40;

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  sign: {
    ...StyleSheet.absoluteFill,
    bottom: undefined,
    width: SIZE,
    height: SIZE,
    marginHorizontal: 'auto',
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorNeutral000,
    pointerEvents: 'none',
    ...Shadows.shadowCard,
  },
}));

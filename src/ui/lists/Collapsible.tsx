import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type CollapsibleProps = { collapsed?: boolean; children?: ReactNode };

const UNFOLD = { duration: 250, reduceMotion: ReduceMotion.Never };

/** Folds its content away. What is folded isn't there at all, so that neither keys nor a screen reader end up in it. */
export function Collapsible({ collapsed = false, children }: CollapsibleProps) {
  const [isAtRest, setIsAtRest] = useState(true);
  const [shownCollapsed, setShownCollapsed] = useState(collapsed);
  if (collapsed !== shownCollapsed) {
    setShownCollapsed(collapsed);
    setIsAtRest(false);
  }

  const openness = useSharedValue(collapsed ? 0 : 1);
  const contentHeight = useSharedValue(0);
  useEffect(() => {
    if (isAtRest) return;
    openness.set(
      withTiming(collapsed ? 0 : 1, UNFOLD, (hasFinished) => {
        if (hasFinished) scheduleOnRN(setIsAtRest, true);
      }),
    );
  }, [collapsed, isAtRest, openness]);

  const fold = useAnimatedStyle(() => ({ height: contentHeight.get() * openness.get() }));
  if (collapsed && isAtRest) return null;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    contentHeight.set(layout.height);
  return (
    <Animated.View style={!isAtRest && [styles.folding, fold]}>
      <View onLayout={measure} style={!isAtRest && styles.freeContent}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  folding: { overflow: 'hidden' },
  /** Out of the flow it keeps its own height, whatever the fold leaves to be seen. */
  freeContent: { position: 'absolute', top: 0, left: 0, right: 0 },
});

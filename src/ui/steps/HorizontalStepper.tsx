/*
 * Lays the steps out as pages in a horizontal scroll view, while the paging hook keeps the number
 * of the active one, from which the rest follows. Buttons inside a step go through the controls
 * given to `renderStep`, swipes through the hook's scroll handler, and both end in a new
 * `activeElement`. That fills the new page, updates the header, reports the key and announces the
 * title. The scroll position is a shared value, so the header's dot and the fading of the pages
 * follow a finger without a render.
 */
import { memo, useEffect, useEffectEvent, useMemo, type ReactNode } from 'react';
import { AccessibilityInfo, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusTo } from '../accessibility/leadFocusTo';
import { DISMISS_KEYBOARD_ON_DRAG } from '../keyboard/scrollSettings';
import { Steps } from './Steps';
import { useAnimatedHorizontalScrollHandler } from './useAnimatedHorizontalScrollHandler';
import { useAnimatedStepContentStyle } from './useAnimatedStepContentStyle';

export type StepControls = {
  /** Counted from 0. */
  stepIndex: number;
  scrollXPosition: SharedValue<number>;
  /**
   * Stays put on the last step: with three pages, going on from the third asks for index 3, which
   * the hook holds at 2.
   */
  onPressNextStep: () => void;
  /** Takes a `stepIndex`. */
  onPressElement: (index: number) => void;
};

export type StepKey = string | number;

/**
 * State kept inside the rendered content is lost once another step is on, since its page is
 * emptied then. What has to outlast that belongs above the stepper.
 */
export type Step = { title: string; renderStep: (controls: StepControls) => ReactNode };

type HorizontalStepperProps = {
  /** In the order of the pages. */
  steps: ReadonlyMap<StepKey, Step>;
  /**
   * False stops swiping only: the controls scroll by themselves.
   */
  scrollEnabled?: boolean;
  /** Counted from 1. */
  initialStep?: number;
  /** Hears of the first one too. */
  onChangeStep?: (key: StepKey) => void;
};

/** A flow of several steps on one screen. Only the step that is on builds its content. */
export const HorizontalStepper = memo(function HorizontalStepper({
  steps,
  scrollEnabled = true,
  initialStep = 1,
  onChangeStep,
}: HorizontalStepperProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { width } = useWindowDimensions();
  const paging = useAnimatedHorizontalScrollHandler({ width, initialStep, count: steps.size });
  const { activeElement, onPressElement, onPressNextElement, scrollXPosition } = paging;
  // The map's order turns the number into a key. An empty map gives none, and the effect below
  // stays silent.
  const activeKey = [...steps.keys()][activeElement - 1];
  // Follows the key, not the number: if another step takes the same place in the map, that is
  // reported too. A new `onChangeStep` function also runs it again with the same key, so callers
  // should keep theirs stable.
  useEffect(() => {
    if (activeKey !== undefined) onChangeStep?.(activeKey);
  }, [activeKey, onChangeStep]);
  // Hangs on the map's identity: a caller that builds a new map on each render gets new titles
  // every time, and `memo` spares nothing.
  const titles = useMemo(() => Array.from(steps.values(), ({ title }) => title), [steps]);
  // Reads the latest titles without being a dependency, so a new map alone doesn't announce the
  // same step again.
  const tellStep = useEffectEvent((step: number) => {
    const title = titles[step - 1];
    if (title && titles.length > 1) AccessibilityInfo.announceForAccessibility(title);
  });
  useEffect(() => {
    // The button that led on goes with its page. The screen's title is the same for all.
    leadFocusTo(null);
    tellStep(activeElement);
  }, [activeElement]);

  return (
    <View style={styles.stepper}>
      {steps.size > 1 && (
        <View style={styles.header}>
          <Steps
            steps={titles}
            activeStep={activeElement}
            pageWidth={width}
            scrollXPosition={scrollXPosition}
          />
        </View>
      )}
      <Animated.ScrollView
        ref={paging.scrollViewRef}
        onScroll={paging.scrollHandler}
        onLayout={paging.onLayout}
        scrollEventThrottle={16}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEnabled={scrollEnabled}
        contentOffset={paging.contentOffset}
        keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
        keyboardShouldPersistTaps="handled"
        style={styles.pages}
      >
        {Array.from(steps, ([key, { renderStep }], index) => (
          <HorizontalStep key={key} {...{ index, width, scrollXPosition }}>
            {activeElement === index + 1 &&
              renderStep({
                stepIndex: index,
                scrollXPosition,
                onPressNextStep: onPressNextElement,
                onPressElement,
              })}
          </HorizontalStep>
        ))}
      </Animated.ScrollView>
    </View>
  );
});

type HorizontalStepProps = {
  index: number;
  width: number;
  scrollXPosition: SharedValue<number>;
  children?: ReactNode;
};

/**
 * A component of its own because the fading hook is needed once per page, and hooks can't be
 * called in a loop whose length may change.
 */
function HorizontalStep({ index, width, scrollXPosition, children }: HorizontalStepProps) {
  const fading = useAnimatedStepContentStyle({ width, index, scrollXPosition });
  // A browser puts a box of its own around each page: without a height, the page's foot would lie below the screen.
  return <Animated.View style={[styles.page, { width }, fading]}>{children}</Animated.View>;
}

/**
 * Meant for `HorizontalStep`: inside the stepper, the themed `styles` hides this name.
 */
const styles = StyleSheet.create({ page: { height: '100%' } });

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  stepper: { flex: 1 },
  header: {
    paddingVertical: spacing.s,
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  pages: { flex: 1 },
}));

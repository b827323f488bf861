/*
 * Draws equal columns, each with a numbered dot and a title, and lays one filled dot over them.
 * Two sources drive it. `activeStep` arrives with a render and sets the done dots, the emphasised
 * title, the number in the filled dot and the words for screen readers, which get the whole row as
 * a single progress bar. `scrollXPosition` moves and stretches the filled dot and fades its number
 * on each frame of a swipe, without a render.
 */
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { getWordsOn } from '@/theme/wordsOn';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Text } from '../text/Text';
import { pageProgress } from './pageProgress';

/**
 * Numbered dots and the travelling one both take their size from here, so that they cover each
 * other exactly when a page is at rest.
 */
export const DOT_SIZE = 32;

/** Numbers stay within their dots. */
export const LARGEST_NUMBER = 1.5;

/** All titles have to fit side by side; screen readers and the page itself tell the same. */
export const getLargestTitle = (width: number) => Math.max(1, width / 312);

type StepsProps = {
  /** The titles in order. */
  steps: readonly string[];
  /** Counted from 1. */
  activeStep: number;
  pageWidth: number;
  scrollXPosition: SharedValue<number>;
};

/** Numbered dots, with a filled one that travels along with the pages. */
export function Steps({ steps, activeStep, ...paging }: StepsProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityRole: 'progressbar',
        accessibilityLabel: steps[activeStep - 1],
        accessibilityValue: { text: `${activeStep} of ${steps.length}` },
      })}
      style={styles.row}
    >
      {steps.map((title, index) => (
        <View key={index} style={styles.column}>
          <View style={[styles.dot, index + 1 < activeStep && styles.doneDot]}>
            <Text.Body
              maxFontSizeMultiplier={LARGEST_NUMBER}
              style={[styles.text, index + 1 < activeStep && styles.doneNumber]}
            >
              {index + 1}
            </Text.Body>
          </View>
          <Text.Subtext
            medium={index + 1 === activeStep}
            maxFontSizeMultiplier={getLargestTitle(paging.pageWidth)}
            style={styles.text}
          >
            {title}
          </Text.Subtext>
        </View>
      ))}
      <ActiveDot step={activeStep} numberOfSteps={steps.length} {...paging} />
    </View>
  );
}

type ActiveDotProps = Pick<StepsProps, 'pageWidth' | 'scrollXPosition'> & {
  /**
   * Only the number written in the dot; its place comes from the scroll position alone.
   */
  step: number;
  numberOfSteps: number;
};

/**
 * As the row's last child it is painted over the numbered dot beneath, and being `absolute` it
 * takes no width from the columns.
 */
function ActiveDot({ step, numberOfSteps, pageWidth, scrollXPosition }: ActiveDotProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Worked out, not measured, so the row has to be as wide as a page. At 390 with three steps a
  // column is 130 wide, and the dot begins at (130 - 32) / 2 = 49.
  const columnWidth = pageWidth / numberOfSteps;

  // Half way from the first page to the second, at a width of 390, the offset is 195 and the
  // progress 0.5: the dot's left edge has moved by half a column, and it is 64 wide instead of 32.
  // On each whole page the remainder is 0 and the dot is round again.
  const travelling = useAnimatedStyle(() => {
    const progress = pageProgress(scrollXPosition.value, pageWidth);
    return {
      transform: [{ translateX: progress * columnWidth }],
      width: interpolate(progress % 1, [0, 0.5, 1], [DOT_SIZE, DOT_SIZE * 2, DOT_SIZE]),
    };
  });
  // The number goes within the first fifth of the way and returns in the last tenth. At half way,
  // where the nearest page changes, neither the old nor the new number shows.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(
      pageProgress(scrollXPosition.value, pageWidth) % 1,
      [0, 0.2, 0.9, 1],
      [1, 0, 0, 1],
    ),
  }));
  return (
    <Animated.View
      style={[styles.dot, styles.activeDot, { left: (columnWidth - DOT_SIZE) / 2 }, travelling]}
    >
      <Animated.View style={fading}>
        <Text.Body maxFontSizeMultiplier={LARGEST_NUMBER} style={styles.activeNumber}>
          {step}
        </Text.Body>
      </Animated.View>
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }, isDark) => ({
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center' },
  dot: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderWidth: 1,
    borderRadius: borderRadius.max,
    borderColor: colors.colorPrimary500,
    backgroundColor: colors.colorNeutral000,
    ...TELLING_COLOR,
  },
  doneDot: { borderColor: colors.colorPrimary200, backgroundColor: colors.colorPrimary200 },
  // The brands' tints are light in the dark scheme as well.
  doneNumber: { color: colors.colorPrimary500 },
  activeDot: { position: 'absolute', top: 0, backgroundColor: colors.colorPrimary500 },
  text: { color: getPrimaryWords(colors, isDark), textAlign: 'center' },
  activeNumber: { color: getWordsOn(colors.colorPrimary500, colors, isDark) },
}));

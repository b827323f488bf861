import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Metrics } from '@/theme/metrics';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { getWordsOn } from '@/theme/wordsOn';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Text } from '../text/Text';
import { pageProgress } from './pageProgress';

export const DOT_SIZE = 32;

/** All steps have to fit side by side; screen readers and the page itself tell the same. */
const LARGEST_TEXT = Math.max(1, Metrics.width / 312);
/** Numbers stay within their dots. */
export const LARGEST_NUMBER = 1.5;

type StepsProps = {
  /** The titles in order. */
  steps: readonly string[];
  /** Counted from 1. */
  activeStep: number;
  scrollXPosition: SharedValue<number>;
};

/** Numbered dots, with a filled one that travels along with the pages. */
export function Steps({ steps, activeStep, scrollXPosition }: StepsProps) {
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
            <Text.Body maxFontSizeMultiplier={LARGEST_NUMBER} style={styles.text}>
              {index + 1}
            </Text.Body>
          </View>
          <Text.Subtext
            medium={index + 1 === activeStep}
            maxFontSizeMultiplier={LARGEST_TEXT}
            style={styles.text}
          >
            {title}
          </Text.Subtext>
        </View>
      ))}
      <ActiveDot step={activeStep} numberOfSteps={steps.length} scrollXPosition={scrollXPosition} />
    </View>
  );
}

type ActiveDotProps = { step: number; numberOfSteps: number; scrollXPosition: SharedValue<number> };

function ActiveDot({ step, numberOfSteps, scrollXPosition }: ActiveDotProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const pageWidth = theme.metrics.width;
  const columnWidth = pageWidth / numberOfSteps;

  const travelling = useAnimatedStyle(() => {
    const progress = pageProgress(scrollXPosition.value, pageWidth);
    return {
      transform: [{ translateX: progress * columnWidth }],
      width: interpolate(progress % 1, [0, 0.5, 1], [DOT_SIZE, DOT_SIZE * 2, DOT_SIZE]),
    };
  });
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

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics }, isDark) => ({
  row: { flexDirection: 'row', width: metrics.width },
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
  },
  doneDot: { borderColor: colors.colorPrimary200, backgroundColor: colors.colorPrimary200 },
  activeDot: { position: 'absolute', top: 0, backgroundColor: colors.colorPrimary500 },
  text: { color: getPrimaryWords(colors, isDark), textAlign: 'center' },
  activeNumber: { color: getWordsOn(colors.colorPrimary500, colors, isDark) },
}));

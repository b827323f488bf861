/*
 * Draws a row of numbered circles with titles from its props alone. No step is kept in state: a
 * press only reports a position, and the row changes when the parent passes another `activeId`.
 * Comparing each position with that number gives one of three looks. Titles may grow with the
 * user's font size as far as the window's width allows, while the numbers have a fixed limit,
 * because the circles don't grow with them.
 */
import { useWindowDimensions, View } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { moveThroughTabs } from '../accessibility/moveThroughRows';
import { PressableArea } from '../buttons/PressableArea';
import { Text } from '../text/Text';
import { getLargestTitle, LARGEST_NUMBER } from './Steps';

/**
 * The titles double as React keys, which is why two equal ones would clash.
 */
type CircleStepsProps = {
  /** Titles, each only once. */
  steps: readonly string[];
  /** The current step, counted from 0. */
  activeId: number;
  /**
   * Gets the position counted from 0, although the circle shows one more: the third circle reads 3
   * and reports 2.
   */
  onPress?: (position: number) => void;
  /**
   * Changes the colour of the active step alone.
   */
  style?: 'primary' | 'neutral';
  disabled?: boolean;
};

/** Tells which steps are done, which one is on and which are to come. The screen decides. */
export function CircleSteps({
  steps,
  activeId,
  onPress,
  style = 'primary',
  disabled = false,
}: CircleStepsProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colors } = theme;
  const largestTitle = getLargestTitle(useWindowDimensions().width);
  const activeColor = style === 'primary' ? colors.colorPrimary500 : colors.colorNeutral800;
  return (
    <View
      {...accessibilityProps({ accessibilityRole: 'tablist' })}
      onKeyDown={moveThroughTabs}
      style={[styles.row, disabled && styles.disabled]}
    >
      {steps.map((title, position) => {
        // With an `activeId` of 1 and three steps, position 0 is done, 1 is on and 2 is to come.
        // With -1 all are to come and none is selected; with 3 all are done.
        const isActive = position === activeId;
        const isToCome = position > activeId;
        // Done steps share this neutral colour with those to come; the filled circle tells them
        // apart.
        const color = isActive ? activeColor : colors.colorNeutral500;
        return (
          <PressableArea
            key={title}
            accessibilityRole="tab"
            accessibilityLabel={`${position + 1}`}
            accessibilityHint={title}
            accessibilityState={{ selected: isActive, disabled }}
            disabled={disabled}
            // Steps that only show where one is are no stops for the keyboard.
            tabIndex={isFunction(onPress) ? 0 : -1}
            onPress={() => isFunction(onPress) && onPress(position)}
            style={styles.step}
          >
            <View
              style={[styles.circle, !isToCome && { borderColor: color, backgroundColor: color }]}
            >
              <Text.Body
                maxFontSizeMultiplier={LARGEST_NUMBER}
                style={{ color: isToCome ? color : colors.colorNeutral000 }}
              >
                {position + 1}
              </Text.Body>
            </View>
            <Text.Subtext
              medium={isActive}
              maxFontSizeMultiplier={largestTitle}
              style={[styles.title, { color }]}
            >
              {title}
            </Text.Subtext>
          </PressableArea>
        );
      })}
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing its neighbours out of the row. The
 * circle's own colours are those of a step to come, and the others override them inline.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    minHeight: gridSize * 12,
    paddingVertical: gridSize * 2,
    backgroundColor: colors.colorNeutral000,
  },
  disabled: { opacity: 0.5 },
  step: { flexShrink: 1, alignItems: 'center', gap: gridSize },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: gridSize * 4,
    height: gridSize * 4,
    borderWidth: 1,
    borderRadius: borderRadius.max,
    borderColor: colors.colorNeutral500,
    backgroundColor: colors.colorNeutral000,
    ...TELLING_COLOR,
  },
  title: { textAlign: 'center' },
}));

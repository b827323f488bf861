/*
 * Draws a row of segments that each hold one line of text or a picture, and reports a press with
 * the segment's label and position. The caller owns the choice: selectedIndex marks one segment,
 * and a press changes nothing here until a new index comes in. getLabel brings the three forms of
 * a segment down to one string, which serves the screen reader, the event and the drawn text
 * alike.
 */
import { Image } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { BaseText } from '../text/BaseText';
import { SegmentButton } from './SegmentButton';
import type { Segment, SegmentedControlProps } from './SegmentedControl';
import { SegmentTrack } from './SegmentTrack';

type SegmentedControlWithTextsProps = Omit<SegmentedControlProps, 'containerStyle'>;

/** Texts or pictures, drawn alike on all platforms: the systems' own controls know no brand. */
export function SegmentedControlWithTexts({
  values,
  selectedIndex = 0,
  enabled = true,
  onChange,
  style,
  fontStyle,
  activeFontStyle,
  backgroundColor,
  testID,
}: SegmentedControlWithTextsProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Later styles win: a backgroundColor inside style overrides the backgroundColor prop, and that
  // one overrides whatever the track has by itself.
  return (
    <SegmentTrack
      segmentCount={values.length}
      selectedIndex={selectedIndex}
      enabled={enabled}
      testID={testID}
      style={[styles.track, backgroundColor !== undefined && { backgroundColor }, style]}
    >
      {values.map((segment, index) => {
        // For a picture this is its accessibilityLabel, so onChange reports that as the value
        // although it is nowhere to be seen.
        const label = getLabel(segment);
        const isSelected = index === selectedIndex;
        // The button carries the label, which is why the picture inside is hidden from screen
        // readers. Pictures have no selected colour, so those not chosen are faded to half
        // instead.
        return (
          <SegmentButton
            key={index}
            selected={isSelected}
            enabled={enabled}
            accessibilityLabel={label}
            onSelect={() =>
              onChange?.({ nativeEvent: { value: label, selectedSegmentIndex: index } })
            }
          >
            {typeof segment === 'object' && 'picture' in segment ? (
              <Image
                {...HIDDEN_FROM_SCREEN_READERS}
                source={segment.picture}
                resizeMode="contain"
                style={[styles.picture, !isSelected && styles.idlePicture]}
              />
            ) : (
              <BaseText
                numberOfLines={1}
                // The height is fixed and the words share one line: beyond this they would be cut off.
                maxFontSizeMultiplier={1.2}
                style={
                  isSelected ? [styles.selectedText, activeFontStyle] : [styles.text, fontStyle]
                }
              >
                {label}
              </BaseText>
            )}
          </SegmentButton>
        );
      })}
    </SegmentTrack>
  );
}

/**
 * Strings must be sorted out first, because the "in" operator throws on them.
 */
const getLabel = (segment: Segment) =>
  typeof segment === 'string'
    ? segment
    : 'picture' in segment
      ? segment.accessibilityLabel
      : segment.text;

/**
 * The height is fixed at five grid units and a picture takes three of them: with a gridSize of 8,
 * that is 24 within 40.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }, isDark) => ({
  track: { height: gridSize * 5, paddingVertical: 0, alignItems: 'stretch' },
  text: { ...FontStyles.fontStyleSubtext, color: colors.colorNeutral600 },
  selectedText: { ...FontStyles.fontStyleSubtextMedium, color: getPrimaryWords(colors, isDark) },
  picture: { width: '100%', height: gridSize * 3 },
  idlePicture: { opacity: 0.5 },
}));

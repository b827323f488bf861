/*
 * Draws a row of segments that can each show an icon, a text or both, and reports a press as an
 * event with the text and the position. The choice isn't stored here: the caller's selectedIndex
 * decides which tab is drawn as selected. A press only calls onChange, so the look changes once
 * the caller passes a new index.
 */
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '../accessibility/textSize';
import { Text } from '../text/Text';
import { SegmentButton } from './SegmentButton';
import type { IconSegment, SegmentedControlProps } from './SegmentedControl';
import { SegmentTrack } from './SegmentTrack';

export type SegmentedControlWithIconsProps = Pick<
  SegmentedControlProps,
  'enabled' | 'onChange' | 'selectedIndex' | 'style'
> & { values: readonly IconSegment[] };

/**
 * An index that fits no segment, such as -1, leaves every tab unselected. Pressing the second of
 * two segments with the text "List" reports value "List" and selectedSegmentIndex 1; a segment
 * without a text reports undefined as its value, so callers should go by the index there.
 */
export function SegmentedControlWithIcons({
  values,
  selectedIndex = 0,
  enabled = true,
  onChange,
  style,
}: SegmentedControlWithIconsProps) {
  return (
    <SegmentTrack
      segmentCount={values.length}
      selectedIndex={selectedIndex}
      enabled={enabled}
      style={style}
    >
      {values.map((value, index) => (
        <SegmentedControlTabWithIcons
          // Segments have no identity but their place.
          key={index}
          value={value}
          selected={index === selectedIndex}
          enabled={enabled}
          onSelect={() =>
            onChange?.({ nativeEvent: { value: value.text, selectedSegmentIndex: index } })
          }
        />
      ))}
    </SegmentTrack>
  );
}

export type SegmentedControlTabWithIconsProps = {
  value: IconSegment;
  selected: boolean;
  enabled?: boolean;
  onSelect: () => void;
};

export function SegmentedControlTabWithIcons({
  value: { text, iconSource },
  selected,
  enabled = true,
  onSelect,
}: SegmentedControlTabWithIconsProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  return (
    <SegmentButton selected={selected} enabled={enabled} onSelect={onSelect}>
      {iconSource && (
        <Icon
          source={iconSource}
          color={selected ? theme.colors.colorPrimary500 : theme.colors.colorNeutral500}
        />
      )}
      {text !== undefined && (
        <Text.Subtext
          numberOfLines={accessibleNumberOfLines(1)}
          style={selected ? styles.selectedText : styles.text}
        >
          {text}
        </Text.Subtext>
      )}
    </SegmentButton>
  );
}

/**
 * The tab takes one of these styles or the other, never both, so whatever the two share, such as
 * the alignment, has to be changed in both.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  text: { textAlign: 'center', color: colors.colorNeutral600 },
  selectedText: {
    ...FontStyles.fontStyleSubtextMedium,
    textAlign: 'center',
    color: colors.colorNeutral800,
  },
}));

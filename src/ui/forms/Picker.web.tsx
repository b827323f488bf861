/*
 * Lays a native select, stripped of the browser's look, inside the shared frame and draws its own
 * chevron over it. The options carry positions instead of values, and a change is translated back
 * through the list before it is reported. The value stays with the caller; just the focus is kept
 * here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { useTextMagnification } from '@/theme/useTextMagnification';
import { useThemedStyles } from '@/theme/themedStyles';
import { PickerBox } from './PickerBox';
import type { PickerProps } from './pickerItem';

/** The browser's own list, which every phone and keyboard knows how to use. */
export function Picker<Value extends string | number>({
  items,
  value,
  onValueChange,
  isError,
  disabled,
  accessibilityLabel,
  describedBy,
  style,
  testID,
}: PickerProps<Value>) {
  const { colors, spacing } = useThemedStyles().theme;
  // The select's own outline is switched off, so the frame has to be told when to show the focus.
  const [isFocused, setIsFocused] = useState(false);
  // The select is a plain browser element with inline styles, so the magnification is multiplied
  // into its font size by hand.
  const magnification = useTextMagnification();
  // A select hands back strings, which would turn the number 32 into "32". Positions avoid that:
  // the third entry is 2, comes back as "2" and leads to items[2] with its type intact. Without a
  // match it is -1, the value of the hidden option.
  const position = items.findIndex((item) => item.value === value);
  return (
    <PickerBox isFocused={isFocused} isError={isError} style={style} testID={testID}>
      <select
        aria-label={accessibilityLabel}
        aria-describedby={describedBy}
        aria-invalid={isError || undefined}
        disabled={disabled}
        value={position}
        onChange={(event) => {
          const chosen = items[Number(event.target.value)];
          // A position outside the list, such as -1, finds no entry and reports nothing.
          if (chosen) onValueChange(chosen.value);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={{
          appearance: 'none',
          width: '100%',
          height: '100%',
          border: 0,
          outline: 0,
          padding: `0 ${spacing.xl}px 0 ${spacing.m}px`,
          background: 'transparent',
          textOverflow: 'ellipsis',
          color: disabled ? colors.colorNeutral500 : colors.colorNeutral900,
          fontFamily: FontStyles.fontStyleBody.fontFamily,
          fontSize: FontStyles.fontStyleBody.fontSize * magnification,
        }}
      >
        {/* Nothing is chosen yet: otherwise the list would claim its first entry. */}
        {position === -1 && (
          <option value={-1} disabled hidden>
            {NO_BREAK_SPACE}
          </option>
        )}
        {items.map((item, index) => (
          <option key={item.label} value={index} style={optionColors(colors)}>
            {item.label}
          </option>
        ))}
      </select>
      <View style={[styles.chevron, { right: spacing.sm }]}>
        <Icon source="FunctionalChevronDown" size={16} color={colors.colorNeutral600} />
      </View>
    </PickerBox>
  );
}

/**
 * Fills the hidden option, so that the closed field looks blank.
 */
const NO_BREAK_SPACE = '\u00A0';

/** The open list is drawn by the browser, on white unless it is told otherwise. */
const optionColors = (colors: { colorNeutral000: string; colorNeutral900: string }) => ({
  color: colors.colorNeutral900,
  background: colors.colorNeutral000,
});

/**
 * The chevron lies over the select. Without pointer events, a press on it falls through and opens
 * the list.
 */
const styles = StyleSheet.create({ chevron: { position: 'absolute', pointerEvents: 'none' } });

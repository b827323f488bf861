/*
 * The pressable part of one segment. It paints no selection itself, as that is the work of the
 * pill in `SegmentTrack`, and leaves what follows a press to `onSelect`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableArea } from '../buttons/PressableArea';

type SegmentButtonProps = {
  /**
   * Reaches screen readers only; nothing in the look of the button depends on it.
   */
  selected: boolean;
  enabled: boolean;
  onSelect: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
};

export function SegmentButton({
  selected,
  enabled,
  onSelect,
  accessibilityLabel,
  children,
}: SegmentButtonProps) {
  return (
    <PressableArea
      fingerSized
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected, disabled: !enabled }}
      disabled={!enabled}
      onPress={onSelect}
      style={({ pressed }) => [styles.segment, pressed && styles.pressed]}
    >
      {children}
    </PressableArea>
  );
}

/**
 * An elevation of 9 clears the 3 that `SegmentTrack` gives its pill.
 */
const styles = StyleSheet.create({
  // On Android an elevation decides what lies on top: the words have to be above the sliding pill.
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', elevation: 9 },
  pressed: { opacity: 0.5 },
});

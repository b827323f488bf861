/*
 * Draws one day as a tile that behaves as a radio button in the row of days. The parent says
 * whether it is selected and whether Tab stops at it; the tile reports a press. Its width is also
 * put on the component itself, because the row computes its scroll offset from it.
 */
import { formatDate } from '@/app/dates/formatDate';
import { titleCase } from '@/app/text/casing';
import { FontStyles } from '@/theme/fontStyles';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import type { HandoverWindow } from '../windows/chosenWindow';

type PektoHandoverWindowDateSlotProps = {
  handoverWindow: HandoverWindow;
  isSelected: boolean;
  /** The arrow keys lead on to the others. */
  isReachedByTab: boolean;
  onSelectHandoverWindow: () => void;
};

/**
 * Fixed, and not left to the text, because the offset of a day is worked out as its index times
 * this width plus the gap. The style of the tile has to use the same number.
 */
const WIDTH = 80;

/** A day: "Tu 05". */
export function PektoHandoverWindowDateSlot({
  handoverWindow: { date },
  isSelected,
  isReachedByTab,
  onSelectHandoverWindow,
}: PektoHandoverWindowDateSlotProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Both lines of text change together with the background, so that they stay readable on the
  // primary colour. A screen reader gets the full date in place of the two short pieces.
  const textStyle = isSelected ? styles.selectedText : styles.text;
  return (
    <PressableArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={formatDate(date, { format: 'dd/MM/yyyy', accessible: true })}
      tabIndex={isReachedByTab ? 0 : -1}
      onPress={onSelectHandoverWindow}
      style={[styles.tile, isSelected && styles.selected]}
    >
      <Text.Body style={textStyle}>{titleCase(formatDate(date, { format: 'EEEEEE' }))}</Text.Body>
      <Text.Body style={[FontStyles.fontStyleHeader4, textStyle]}>
        {formatDate(date, { format: 'dd' })}
      </Text.Body>
    </PressableArea>
  );
}

/** For whoever works out where a tile stands. */
PektoHandoverWindowDateSlot.width = WIDTH;

/**
 * The styles for a selected tile are laid over those of the plain one: they replace its border and
 * background colours and leave its size as it was, so selecting a day does not shift the others.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }, isDark) => ({
  tile: {
    width: WIDTH,
    alignItems: 'center',
    paddingVertical: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
  selected: {
    ...TELLING_COLOR,
    borderColor: colors.colorPrimary500,
    backgroundColor: colors.colorPrimary500,
  },
  text: { color: getPrimaryWords(colors, isDark) },
  selectedText: { color: colors.white },
}));

/*
 * Shows the days as a row of tiles that scrolls sideways and acts as one radio group. The choice
 * itself lives with the caller: a press hands the window up, and the new selection comes back
 * through the props. The row scrolls to its starting day once it has been laid out.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { moveThroughChoices } from '@/ui/accessibility/moveThroughRows';
import type { HandoverWindow } from '../windows/chosenWindow';
import { PektoHandoverWindowDateSlot } from './PektoHandoverWindowDateSlot';

type DayListProps = {
  handoverWindows: readonly HandoverWindow[];
  selectedHandoverWindow: HandoverWindow | undefined;
  /** Where the list begins: at the day that is reserved. */
  selectedHandoverWindowIndex: number | null;
  handleHandoverWindowChange: (window: HandoverWindow) => void;
};

/**
 * Both the space between the tiles and a term in the scroll offset, so the two have to stay one
 * number.
 */
const GAP = 8;

export function DayList({
  handoverWindows,
  selectedHandoverWindow,
  selectedHandoverWindowIndex,
  handleHandoverWindowChange,
}: DayListProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const list = useRef<ScrollViewInstance>(null);
  // Without a selection, or with one that is not in the list, findIndex gives -1. Max turns that
  // into 0, so the first day can still be reached by Tab.
  const reached = Math.max(handoverWindows.findIndex(isDayOf(selectedHandoverWindow)), 0);
  // Tile 3 begins at 3 * (80 + 8) = 264. Null counts as the first day and leaves the row at 0.
  const x = (selectedHandoverWindowIndex ?? 0) * (PektoHandoverWindowDateSlot.width + GAP);
  return (
    <ScrollView
      // Other days begin anew: the one that is on would be out of sight.
      key={handoverWindows[0]?.date}
      ref={list}
      horizontal
      bounces={false}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      onLayout={() => list.current?.scrollTo({ x, animated: true })}
      contentContainerStyle={styles.days}
      onKeyDown={moveThroughChoices}
      {...accessibilityProps({
        accessibilityRole: 'radiogroup',
        accessibilityLabel: t('pekto:HandoverWindows.TimeSlots.Title'),
      })}
    >
      {handoverWindows.map((window, index) => (
        <PektoHandoverWindowDateSlot
          key={window.date}
          handoverWindow={window}
          isSelected={isDayOf(selectedHandoverWindow)(window)}
          isReachedByTab={index === reached}
          onSelectHandoverWindow={() => handleHandoverWindowChange(window)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * Compares calendar days and not objects, so a window that was fetched again still counts as the
 * selected one.
 */
const isDayOf = (selected: HandoverWindow | undefined) => (window: HandoverWindow) =>
  selected !== undefined && isSameDay(window.date, selected.date);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  days: { gap: GAP, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
}));

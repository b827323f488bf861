import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import type { HandoverWindow } from '../windows/chosenWindow';
import { PektoHandoverWindowDateSlot } from './PektoHandoverWindowDateSlot';

type DayListProps = {
  handoverWindows: readonly HandoverWindow[];
  selectedHandoverWindow: HandoverWindow | undefined;
  /** Where the list begins: at the day that is reserved. */
  selectedHandoverWindowIndex: number | null;
  handleHandoverWindowChange: (window: HandoverWindow) => void;
};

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
  const x = (selectedHandoverWindowIndex ?? 0) * (PektoHandoverWindowDateSlot.width + GAP);
  return (
    <ScrollView
      ref={list}
      horizontal
      bounces={false}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      onLayout={() => list.current?.scrollTo({ x, animated: true })}
      contentContainerStyle={styles.days}
      {...accessibilityProps({
        accessibilityRole: 'radiogroup',
        accessibilityLabel: t('pekto:HandoverWindows.TimeSlots.Title'),
      })}
    >
      {handoverWindows.map((window) => (
        <PektoHandoverWindowDateSlot
          key={window.date}
          handoverWindow={window}
          selectedHandoverWindow={selectedHandoverWindow}
          onSelectHandoverWindow={() => handleHandoverWindowChange(window)}
        />
      ))}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  days: { gap: GAP, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
}));

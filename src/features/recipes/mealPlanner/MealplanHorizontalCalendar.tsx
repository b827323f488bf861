/*
 * Draws a horizontally scrolling strip of days that behaves as a radio group. The parent owns the
 * selection: a press only reports the date, and the mark moves when selectedDate comes back
 * changed. From that date the strip works out one index, which decides the marked day, the
 * keyboard stop and the scroll position.
 */
import { memo, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { isSameDay } from '@/app/dates/calendarDays';
import { formatDate } from '@/app/dates/formatDate';
import { capitalize } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Text } from '@/ui/text/Text';

export type DaySlot = {
  date: Date;
  /** Something is planned on it. */
  reserved?: boolean;
  /**
   * Wins over selected in both text and background, though the day still counts as checked.
   */
  disabled?: boolean;
};

type Props = {
  /**
   * Dates must be valid and differ from each other: the ISO string is the key, and toISOString
   * throws on an invalid date.
   */
  dates: readonly DaySlot[];
  onSelectDateSlot: (date: Date) => void;
  /**
   * May be missing or lie outside the strip; then no day is marked.
   */
  selectedDate?: Date;
  outlineDateSlot?: boolean;
  /** A press does more than to choose the day. */
  actsAtOnce?: boolean;
  accessibilityLabel: string;
};

/** The last one in sight is cut on most phones, which tells that more follow. */
const WIDTH = 64;
/**
 * Used in the row's style and in the scroll sum, where one day takes 64 + 4 = 68. A gap changed in
 * only one of them would make the strip stop at the wrong place.
 */
const GAP = 4;
const DOT = 5;

/** A strip of days to choose from. */
export const MealplanHorizontalCalendar = memo(function MealplanHorizontalCalendar({
  dates,
  onSelectDateSlot,
  selectedDate,
  outlineDateSlot = false,
  actsAtOnce,
  accessibilityLabel,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const strip = useRef<ScrollViewInstance>(null);
  // Compares calendar days, so the time of day in selectedDate doesn't matter. The result is -1
  // when nothing matches.
  const selected = dates.findIndex(({ date }) => selectedDate && isSameDay(date, selectedDate));
  // Without a selection the first day that isn't disabled takes the keyboard focus. If all are
  // disabled this is -1 and no day is a Tab stop.
  const first = selected === -1 ? dates.findIndex(({ disabled }) => !disabled) : selected;

  // With its neighbours, so that one tap after the other leads through all days.
  const x = Math.max(selected - 2, 0) * (WIDTH + GAP);
  // Scrolls when the target changes. Index 5 gives (5 - 2) * 68 = 204, which leaves two earlier
  // days in view; indexes 0 to 2 and no selection all give 0. The layout handler repeats the
  // scroll without animation, so the strip starts at the right place.
  useEffect(() => strip.current?.scrollTo({ x }), [x]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      onLayout={() => strip.current?.scrollTo({ x, animated: false })}
    >
      <RadioGroup label={accessibilityLabel} actsAtOnce={actsAtOnce} style={styles.days}>
        {dates.map((slot, index) => (
          <Day
            key={slot.date.toISOString()}
            {...slot}
            isSelected={index === selected}
            isFirst={index === first}
            isOutlined={outlineDateSlot}
            onSelect={onSelectDateSlot}
          />
        ))}
      </RadioGroup>
    </ScrollView>
  );
});

type DayProps = DaySlot & {
  isSelected: boolean;
  /** The Tab key stops here only; the arrows lead on. */
  isFirst: boolean;
  isOutlined: boolean;
  onSelect: (date: Date) => void;
};

/**
 * One day as a radio button, with a short weekday above its number. The spoken label holds the
 * full weekday and date, since the visible text lacks the month.
 */
function Day({ date, reserved, disabled, isSelected, isFirst, isOutlined, onSelect }: DayProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const textStyle = disabled ? styles.disabledText : isSelected && styles.selectedText;
  return (
    <PressableArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled }}
      accessibilityLabel={formatDate(date, { format: 'EEEE dd/MM/yyyy', accessible: true })}
      accessibilityHint={reserved ? t('accessibility:Mealplanner.Day.Reserved') : undefined}
      disabled={disabled}
      tabIndex={isFirst ? 0 : -1}
      onPress={() => {
        // The chosen day stays pressable but reports nothing, so the parent isn't called for a
        // choice it already has.
        if (!isSelected) onSelect(date);
      }}
      testID={`dateSlot_${formatDate(date, { format: 'EEEEEE d' })}`}
      style={({ pressed }) => [
        styles.day,
        isOutlined && styles.outlined,
        isSelected && styles.selected,
        disabled && styles.disabled,
        pressed && !isSelected && styles.pressed,
      ]}
    >
      <Text.Subtext style={textStyle}>
        {capitalize(formatDate(date, { format: 'EEEEEE' }))}
      </Text.Subtext>
      <Text.Body style={[styles.number, isSelected && FontStyles.fontStyleHeader4, textStyle]}>
        {formatDate(date, { format: 'd' })}
      </Text.Body>
      <View style={[styles.dot, reserved && !isSelected && !disabled && styles.shownDot]} />
    </PressableArea>
  );
}

/**
 * All numbers use the font size and line height of the selected one, and the dot takes its space
 * even when it has no colour. A day therefore keeps its height when it becomes selected or
 * reserved.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  days: { flexDirection: 'row', gap: GAP, paddingHorizontal: spacing.m },
  day: {
    minWidth: WIDTH,
    alignItems: 'center',
    paddingVertical: spacing.s,
    borderRadius: borderRadius.m,
  },
  outlined: { borderWidth: 1, borderColor: colors.colorNeutral200 },
  pressed: { backgroundColor: colors.colorNeutral100 },
  selected: { backgroundColor: colors.colorPrimary100 },
  disabled: { backgroundColor: colors.colorNeutral100 },
  number: {
    fontSize: FontStyles.fontStyleHeader4.fontSize,
    lineHeight: FontStyles.fontStyleHeader4.lineHeight,
  },
  selectedText: { color: colors.colorPrimary800 },
  disabledText: { color: colors.colorNeutral500 },
  dot: { width: DOT, height: DOT, marginTop: spacing.xs, borderRadius: DOT },
  shownDot: { backgroundColor: colors.colorPrimary600 },
}));

/*
 * Shows a header and below it a table with one row per day, the day on the left and its hours on
 * the right. The days come ready to show and are neither sorted nor completed here. Today's row is
 * set in medium weight.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Text } from '@/ui/text/Text';

export type OpeningHoursDay = {
  /** As it is shown. */
  dayKey: string;
  /**
   * Both hours are needed for a day to count as open.
   */
  openHour?: string | null;
  closeHour?: string | null;
  isToday?: boolean;
};

/** When somebody can be reached, day by day. */
export function OpeningHoursView({
  header,
  days,
}: {
  header: string;
  days: readonly OpeningHoursDay[];
}) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.table}>
      <Text.Body medium>{header}</Text.Body>
      {days.map(({ dayKey, openHour, closeHour, isToday }) => {
        // A day with an opening hour but no closing hour, or the reverse, reads as closed; half a
        // range is never shown.
        const hours =
          openHour && closeHour
            ? t('MenuCardValue.OpenState', { openHour, closeHour })
            : t('MenuCardValue.ClosedState');
        // The row is one element for screen readers, which hear day and hours together. The day
        // also serves as the React key, so it must not occur twice in the list.
        return (
          <View
            key={dayKey}
            {...accessibilityProps({
              accessible: true,
              accessibilityLabel: `${dayKey} ${hours}`,
            })}
            style={styles.day}
          >
            <Text.Body medium={isToday}>{dayKey}</Text.Body>
            <Text.Body medium={isToday}>{hours}</Text.Body>
          </View>
        );
      })}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  table: { gap: spacing.s },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
}));

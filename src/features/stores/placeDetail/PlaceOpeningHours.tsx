/*
 * Lists the opening hours of a place under a header, one row for each day. The days come in ready
 * order, and each row works out its own name, periods and mark for changed hours. Times and day
 * names derived from an hour go through the store clock helpers. A day without periods shows
 * closedLabel, both on screen and to screen readers.
 */
import { View } from 'react-native';
import { getDayTranslation } from '@/app/dates/formatDate';
import { capitalize } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { SubLabel } from '@/ui/forms/SubLabel';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';
import type { OpeningDay } from '../domain/openingTimes';
import { formatStoreTime, onStoreClock } from '../domain/storeClock';

type Props = {
  header: string;
  openingHours?: readonly OpeningDay[] | null;
  closedLabel: string;
};

/**
 * The date is the key of a row, so it may occur just once in openingHours. Without any days the
 * header still stands, above an empty block.
 */
export function PlaceOpeningHours({ header, openingHours, closedLabel }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <SectionHeader title={header} />
      <View style={styles.days}>
        {openingHours?.map((day) => (
          <Day key={day.date} day={day} closedLabel={closedLabel} />
        ))}
      </View>
    </>
  );
}

/**
 * Values of consolidatedType that put the notice of changed hours below a day.
 */
const CHANGED_HOURS = ['exceptional', 'special'];

function Day({ day, closedLabel }: { day: OpeningDay; closedLabel: string }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isToday = Boolean(day.isToday);
  // A closed day drops its hours even if the data has some. An open day without hours ends up with
  // the same empty list, so both read as closed.
  const hours = day.isClosed ? [] : (day.consolidatedOpeningHours ?? []);
  const periods = hours.map(
    ({ openHour, closeHour }) => `${formatStoreTime(openHour)} - ${formatStoreTime(closeHour)}`,
  );
  // The name is taken from the first opening hour. A day without hours has no such moment and
  // falls back on dayName, then on ''.
  const firstHour = hours[0]?.openHour;
  const name = capitalize(
    (firstHour ? getDayTranslation(onStoreClock(firstHour)) : day.dayName) ?? '',
  );
  const isChanged = CHANGED_HOURS.includes(day.consolidatedType ?? '');
  // The row is read as one element: the name, then the periods as its value. Periods A and B are
  // read as "A,B"; no periods join to '', which gives way to closedLabel.
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityLabel: name,
        accessibilityValue: { text: periods.join(',') || closedLabel },
        accessibilityState: { selected: isToday },
      })}
    >
      <View style={styles.day}>
        <Text.Body medium={isToday} style={styles.name}>
          {name}
        </Text.Body>
        <View style={styles.periods}>
          {(periods.length > 0 ? periods : [closedLabel]).map((period) => (
            <Text.Body key={period} medium={isToday}>
              {period}
            </Text.Body>
          ))}
        </View>
      </View>
      {isChanged && (
        <SubLabel
          isError
          text={t('StoreAndStationFinder.Detail.OpeningHours.Deviant.Label')}
          style={isToday && styles.today}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  days: { gap: spacing.s, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s },
  // As wide on all days, so that their periods stand beside or below each other alike.
  name: { flexShrink: 0, minWidth: '30%' },
  // Two periods stand below each other where letters are large or the window is narrow.
  periods: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spacing.m,
  },
  today: { fontWeight: '500' },
}));

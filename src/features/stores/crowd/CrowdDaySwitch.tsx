/*
 * Shows the name and opening hours of one forecast day between two arrows to the days around it.
 * It keeps no state: the parent passes the day and a callback for each direction, and an arrow
 * without a callback is disabled and greyed.
 */
import { View } from 'react-native';
import { capitalize } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import type { OpeningDay } from '../domain/openingTimes';
import { formatStoreTime } from '../domain/storeClock';
import type { CrowdDay } from './crowdDays';

type Props = {
  day: CrowdDay;
  /**
   * True only when the day just before this one is today, so it means tomorrow and no later day.
   */
  isAfterToday: boolean;
  /** Another day than the first is news for screen readers. */
  isChosen: boolean;
  /** `null` when the store is closed, nothing until that is known. */
  openingDay: OpeningDay | null | undefined;
  /** Absent at the ends. */
  onPrevious?: () => void;
  onNext?: () => void;
};

export function CrowdDaySwitch({
  day,
  isAfterToday,
  isChosen,
  openingDay,
  onPrevious,
  onNext,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorNeutral300, colorNeutral800 } = theme.colors;
  const period = openingDay?.consolidatedOpeningHours?.[0];
  // There are three outcomes. A period gives its two times in brackets; a known day without one,
  // be it `null` or without listed hours, gives the word for closed; an unknown day gives `false`,
  // and nothing is drawn.
  const hours = period
    ? `(${formatStoreTime(period.openHour)} - ${formatStoreTime(period.closeHour)})`
    : openingDay !== undefined && t('Global.Places.Closed');

  const name = () => {
    if (day.isToday) return t('dkm:Stores.CrowdIndicator.Today');
    return isAfterToday ? t('dkm:Stores.CrowdIndicator.Tomorrow') : capitalize(day.dayName ?? '');
  };
  // The live region holds name and hours but not the arrows, so that a step to another day is read
  // out as one piece. It is off at first, which keeps the screen reader quiet about the day shown
  // on arrival.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('accessibility:Stores.CrowdIndicator.PreviousDayLabel')}
        accessibilityHint={t('accessibility:Stores.CrowdIndicator.PreviousDayHint')}
        disabled={!onPrevious}
        onPress={onPrevious}
      >
        <Icon
          source="FunctionalChevronBack"
          color={onPrevious ? colorNeutral800 : colorNeutral300}
        />
      </Pressable>
      <View accessibilityLiveRegion={isChosen ? 'polite' : 'none'} style={styles.title}>
        <Text.Body medium>{name()}</Text.Body>
        {hours && <Text.Subtext style={styles.hours}>{hours}</Text.Subtext>}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('accessibility:Stores.CrowdIndicator.NextDayLabel')}
        accessibilityHint={t('accessibility:Stores.CrowdIndicator.NextDayHint')}
        disabled={!onNext}
        onPress={onNext}
      >
        <Icon source="FunctionalChevronRight" color={onNext ? colorNeutral800 : colorNeutral300} />
      </Pressable>
    </View>
  );
}

/**
 * The title may shrink and wrap: with large letters the hours move below the name instead of
 * pushing the arrows out of the row.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s,
  },
  title: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.s,
  },
  hours: { color: colors.colorNeutral600 },
}));

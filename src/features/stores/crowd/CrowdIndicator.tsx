/*
 * Shows the forecast of one store with a switch between its days, and reports when it has been
 * seen. Forecast and opening hours come from two separate queries: the first decides whether
 * anything is drawn at all, the second only adds hours to the switch. The switch sets the chosen
 * position, and both switch and chart are drawn from the day at that position.
 */
import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { type CrowdTracking, trackOccupancyBarometer } from '../data/storeEvents';
import { usePlaceCrowdIndicator } from '../data/usePlaceCrowdIndicator';
import { usePlaceDetail } from '../data/usePlaceDetail';
import { CrowdChart } from './CrowdChart';
import { findOpeningDay, getGraphData, getSelectedDayGraphData } from './crowdDays';
import { CrowdDaySwitch } from './CrowdDaySwitch';

export type CrowdIndicatorProps = {
  placeId: string;
  /**
   * Without it the whole heading is left out, the store's commercial name included.
   */
  title?: string;
  showBorder?: boolean;
  /** Keep it the same: each new one is reported. */
  tracking: CrowdTracking;
};

/** How busy a store will be, hour by hour, today and on the days after. */
export const CrowdIndicator = memo(function CrowdIndicator({
  placeId,
  title,
  showBorder = true,
  tracking,
}: CrowdIndicatorProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { placeCrowdIndicator } = usePlaceCrowdIndicator({ placeId });
  const { place } = usePlaceDetail({ placeId });
  // Stays undefined until an arrow is pressed. Going back to the first day gives 0, not undefined,
  // so that step is read out too.
  const [chosen, setChosen] = useState<number>();

  const days = getGraphData(placeCrowdIndicator);
  // A new answer may have fewer days: with 5 chosen and 3 days left, 2 is selected. An empty list
  // gives -1, and so no day.
  const selected = Math.min(chosen ?? 0, days.length - 1);
  const day = days[selected];
  const isVisible = day !== undefined;
  // Compared by identity, so coming back to the screen doesn't report the same object twice.
  const reported = useRef<CrowdTracking>(undefined);
  // Seen it is only once nothing lies above its screen.
  useFocusEffect(
    useCallback(() => {
      if (!isVisible || reported.current === tracking) return;
      reported.current = tracking;
      trackOccupancyBarometer(tracking);
    }, [isVisible, tracking]),
  );

  // Must stay below the hooks, which have to run in the same order with and without a forecast.
  if (!day) return null;
  // While these are missing the switch gets `undefined` and shows no hours. Once they are there, a
  // day not found among them becomes `null`, which reads as closed.
  const hours = place?.placeOpeningHours?.openingHoursList;
  return (
    <View style={styles.indicator}>
      {title && (
        <View style={styles.heading}>
          <Text.Header5>{title}</Text.Header5>
          <Text.Subtext style={styles.name}>{placeCrowdIndicator?.commercialName}</Text.Subtext>
        </View>
      )}
      <View style={[styles.block, showBorder && styles.border]}>
        <CrowdDaySwitch
          day={day}
          isAfterToday={Boolean(days[selected - 1]?.isToday)}
          isChosen={chosen !== undefined}
          openingDay={hours ? (findOpeningDay(days, selected, hours) ?? null) : undefined}
          onPrevious={selected > 0 ? () => setChosen(selected - 1) : undefined}
          onNext={selected < days.length - 1 ? () => setChosen(selected + 1) : undefined}
        />
        <ThemeProvider theme="yelto">
          <CrowdChart
            label={t('dkm:Stores.CrowdIndicator.Title')}
            data={getSelectedDayGraphData(day)}
            isToday={day.isToday}
          />
        </ThemeProvider>
      </View>
    </View>
  );
});

const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize }, spacing }) => ({
    indicator: { padding: spacing.m },
    heading: { marginBottom: spacing.m },
    name: { color: colors.colorNeutral600 },
    block: { minHeight: gridSize * 20 },
    border: {
      padding: spacing.sm,
      borderWidth: 1,
      borderColor: colors.colorNeutral200,
      borderRadius: borderRadius.m,
    },
  }),
);

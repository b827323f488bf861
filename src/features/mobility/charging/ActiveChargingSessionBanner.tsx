import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatDuration } from '@/app/dates/formatDuration';
import { parseDate } from '@/app/dates/parseDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import type { InProgressCharging } from './chargingStatus';

type Props = { chargingTransaction: InProgressCharging; onPress?: () => void };

/** For how long the car charges already, and how much it has got. */
export function ActiveChargingSessionBanner({ chargingTransaction, onPress }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { startTimestamp, chargedKwhs } = chargingTransaction.transactionInformation ?? {};
  const time = useElapsedTime(startTimestamp);
  const title = t('EnergyStationFinder.ChargingSession.Session.InProgress.Banner.Title');
  const energy = chargedKwhs ? `${chargedKwhs} ${t('EnergyStationFinder.EnergyUnits.Kwh')}` : '';
  const label = [title, energy, time].filter(Boolean).join(', ');

  const content = (
    <>
      <A11yLargeTextGate>
        <Icon
          source="FuelCarCharging"
          color={theme.colors.colorRating500}
          backgroundColor={theme.colors.colorNeutral000}
        />
      </A11yLargeTextGate>
      <View style={styles.words}>
        <View style={styles.firstLine}>
          <Text.Body bold style={styles.text}>
            {title}
          </Text.Body>
          {energy !== '' && (
            <Text.Body bold style={styles.text}>
              {energy}
            </Text.Body>
          )}
        </View>
        {time !== '' && <Text.Body style={[styles.text, styles.time]}>{time}</Text.Body>}
      </View>
    </>
  );
  const testID = makeTestID('chargingSessionInProgressBanner');
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  ) : (
    <View
      {...accessibilityProps({ accessible: true, accessibilityLabel: label })}
      testID={testID}
      style={styles.banner}
    >
      {content}
    </View>
  );
}

/** "00:12:05", by the clock of this device. Empty when nobody knows when it began. */
function useElapsedTime(startTimestamp?: string | null): string {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), 1_000);
    return () => clearInterval(timer);
  }, []);
  const start = parseDate(startTimestamp);
  return start ? formatDuration(start, now) : '';
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: colors.colorRating500,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1 },
  firstLine: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  text: { color: colors.colorNeutral000 },
  /** Each second has the same width. */
  time: { fontVariant: ['tabular-nums'] },
}));

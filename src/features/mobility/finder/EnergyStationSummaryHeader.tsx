import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { Distance } from '../stations/useDistance';

type Props = {
  name: string;
  stationIcon: IconSource;
  address?: { formatted?: { line1?: string | null; line2?: string | null } | null } | null;
  distance: Distance;
  /** Opens the page of the station. */
  onPress?: () => void;
  /** Hands the way there to a navigation app. */
  onMapDirectionsPress?: () => void;
  /** Below the address. */
  children?: ReactNode;
};

/** Which station it is, and how far. */
export function EnergyStationSummaryHeader({
  name,
  stationIcon,
  address,
  distance,
  onPress,
  onMapDirectionsPress,
  children,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isLargeTextUser } = useAccessibilityTextSize();
  const { line1, line2 } = address?.formatted ?? {};
  const way = t('accessibility:Global.NavigateTo', { destination: name });

  const chevron = onPress && <ListItem.Chevron />;
  const content = (
    <>
      <A11yLargeTextGate>
        <Icon source={stationIcon} color={theme.colors.colorNeutral900} />
      </A11yLargeTextGate>
      <View style={styles.words}>
        <View style={[styles.firstLine, isLargeTextUser && styles.column]}>
          <Text.Body medium style={!isLargeTextUser && styles.name}>
            {name}
          </Text.Body>
          {onMapDirectionsPress ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={[way, distance?.formatted].filter(Boolean).join(', ')}
              onPress={onMapDirectionsPress}
              style={styles.directions}
            >
              {distance && <Text.Body medium>{distance.formatted}</Text.Body>}
              <Icon source="FunctionalLocation" color={theme.colors.colorNeutral999} />
            </Pressable>
          ) : (
            distance && <Text.Body>{distance.formatted}</Text.Body>
          )}
          {!isLargeTextUser && chevron}
        </View>
        <Text.Subtext style={styles.address}>{line1 && `${line1},`}</Text.Subtext>
        <Text.Subtext style={styles.address}>{line2}</Text.Subtext>
        {children}
      </View>
      {isLargeTextUser && chevron}
    </>
  );
  return onPress ? (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.header}>
      {content}
    </Pressable>
  ) : (
    <View style={styles.header}>{content}</View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  words: { flex: 1 },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
  name: { flex: 1 },
  directions: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  /** Some operators write their towns in small letters. */
  address: { color: colors.colorNeutral600, textTransform: 'capitalize' },
}));

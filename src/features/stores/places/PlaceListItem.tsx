/*
 * Draws a place as a row: logo, name with distance, address lines, icons of selling partners, a
 * coloured subtitle and whatever the caller adds as children. Most parts are left out when their
 * data is missing. The row is read as one element, with a label composed here from name, address
 * and subtitle. Props it doesn't know go on to ListItem.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ShopNameType } from '@/api/schema/enums';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { getSellingPartnersData } from '../domain/sellingPartners';

/**
 * The children of ListItem are replaced by an optional slot of the same name, drawn below the
 * subtitle.
 */
export type PlaceListItemProps = Omit<ListItemProps, 'children'> & {
  storeName?: string | null;
  distance?: string | null;
  /** Read in place of the distance. */
  distanceAccessibilityLabel?: string;
  address?: { line1?: string | null; line2?: string | null } | null;
  /** For whom the place sells. */
  availableAssortment?: readonly ShopNameType[] | null;
  /** Good news for a place that is open, a warning for others. */
  subtitle?: string;
  /**
   * Null and undefined count as not active, so a subtitle then gets the warning colour.
   */
  isActive?: boolean | null;
  storeLogo?: IconSource;
  storeLogoColor?: string;
  /**
   * Shown by default, but just on rows that have an onPress: a row that leads nowhere gets no
   * chevron.
   */
  chevron?: boolean;
  children?: ReactNode;
};

/** A shop, station or pick-up point in a list. */
export function PlaceListItem({
  storeName,
  distance,
  distanceAccessibilityLabel,
  address,
  availableAssortment,
  subtitle,
  isActive,
  storeLogo,
  storeLogoColor,
  chevron = true,
  topDivider = true,
  bottomDivider = true,
  children,
  ...rowProps
}: PlaceListItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // Shops without partner data vanish instead of leaving a gap: of two shops, one of them unknown,
  // a single icon remains. An empty result also drops the row of icons with its margin.
  const partners = (availableAssortment ?? []).flatMap(
    (shop) => getSellingPartnersData(shop) ?? [],
  );
  // The same filtered lines are spoken and drawn, each drawn line with its own text as key.
  const lines = [address?.line1, address?.line2].filter(Boolean);
  // rowProps comes last, so a caller can replace the label or value composed here. The distance is
  // passed as the value, not in the label, and in its spoken form.
  return (
    <ListItem
      topDivider={topDivider}
      bottomDivider={bottomDivider}
      accessible
      accessibilityLabel={[storeName, ...lines, subtitle].filter(Boolean).join(', ')}
      accessibilityValue={{ text: distanceAccessibilityLabel }}
      {...rowProps}
    >
      {storeLogo && (
        <ListItem.Icon
          source={storeLogo}
          color={storeLogoColor}
          size={theme.metrics.gridSize * 5.5}
          style={styles.logo}
        />
      )}
      <ListItem.Content>
        <View style={styles.titleLine}>
          <ListItem.Title numberOfLines={accessibleNumberOfLines(1)} style={styles.title}>
            {storeName}
          </ListItem.Title>
          {distance && (
            <Text.Body numberOfLines={1} style={styles.distance}>
              {distance}
            </Text.Body>
          )}
        </View>
        {lines.map((line) => (
          <Text.Body key={line} style={styles.address}>
            {line}
          </Text.Body>
        ))}
        {partners.length > 0 && (
          <View style={styles.partners}>
            {partners.map(({ icon }) => (
              <Icon key={icon} source={icon} color={theme.colors.colorNeutral800} />
            ))}
          </View>
        )}
        {Boolean(subtitle) && (
          <Text.Body style={isActive ? styles.open : styles.closed}>{subtitle}</Text.Body>
        )}
        {children}
      </ListItem.Content>
      {chevron && rowProps.onPress && <ListItem.Chevron />}
    </ListItem>
  );
}

/**
 * The title takes the width that the distance leaves, and both share a baseline. The logo stays at
 * the top when the text beside it grows.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  logo: { alignSelf: 'flex-start' },
  titleLine: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s },
  title: { flex: 1 },
  distance: { color: colors.colorNeutral600 },
  address: { color: colors.colorNeutral600 },
  partners: { flexDirection: 'row', gap: spacing.s, marginTop: spacing.xs },
  open: { color: getReadableSuccess(colors, isDark) },
  closed: { color: colors.errorForeground, marginTop: spacing.xs },
}));

/*
 * Draws one group of plugs as a list row in two variants that share a base. Summary is titled by
 * the plug type and can be pressed when there are prices; Detail is titled by the kind of power
 * and leads nowhere. Both get their texts from usePower and usePrice, which put translated units
 * on the figures, and hand finished strings to ConnectorListItemBase, which adds the icon, the
 * availability and the accessibility label.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { getConnectorTypeIcon, getConnectorTypeName } from './connectorTypes';
import type { ConnectorGroup } from './station';
import { formatPower, formatPricePerUnit } from './tariff';

type Props = { connector: ConnectorGroup; onPress?: () => void };

/** The plugs of one kind at a charging location: what they give, what it costs, and how many are free. */
export const ConnectorListItem = { Summary, Detail };

/**
 * The price text has three outcomes: the formatted summary if there is one, a note that it is
 * unavailable if only priceDetail is there, and nothing if priceDetail is null as well.
 */
function Summary({ connector, onPress }: Props) {
  const { t } = useTranslation();
  const price = usePrice(connector);
  // Some operators tell no prices at all: then there is nothing to lead to.
  const hasPrices = connector.priceDetail !== null;
  // Without prices the given onPress is dropped, and with it the chevron and the button role in
  // the base.
  return (
    <ConnectorListItemBase
      connector={connector}
      title={t(getConnectorTypeName(connector.connectorType))}
      subtitle={joined(
        usePower(connector),
        price ??
          (hasPrices
            ? t('EnergyStationFinder.EnergyStationSummary.PriceSummaryUnavailable')
            : null),
      )}
      onPress={hasPrices ? onPress : undefined}
    />
  );
}

/**
 * Takes no onPress, so this row is never a button. The plug type isn't in its texts; only the icon
 * still shows it.
 */
function Detail({ connector }: Pick<Props, 'connector'>) {
  const { t } = useTranslation();
  const { powerType } = connector;
  return (
    <ConnectorListItemBase
      connector={connector}
      title={joined(
        powerType && t(`EnergyStationFinder.PowerTypes.${powerType}`),
        usePower(connector),
      )}
      subtitle={usePrice(connector) ?? undefined}
    />
  );
}

/**
 * Drops missing parts before joining, so no separator is left dangling: '50 kW' and null give '50
 * kW', and nothing but nulls gives an empty string.
 */
const joined = (...parts: (string | null)[]) => parts.filter(Boolean).join(' - ');

/**
 * The unit comes after the spread and so replaces the one in the data with the translated label.
 * Only the label changes; the amount isn't converted. A missing power is passed on as it is.
 */
function usePower({ power }: ConnectorGroup) {
  const { t } = useTranslation();
  return formatPower(power && { ...power, unit: t('EnergyStationFinder.EnergyUnits.Kw') });
}

/**
 * Works like usePower: the translated kWh label overrides a unit in the summary, and a missing
 * summary goes to the formatter unchanged.
 */
function usePrice({ priceSummary }: ConnectorGroup) {
  const { t } = useTranslation();
  return formatPricePerUnit(
    priceSummary && { ...priceSummary, unit: t('EnergyStationFinder.EnergyUnits.Kwh') },
  );
}

type BaseProps = Props & { title: string; subtitle?: string };

/**
 * Whether the row can be pressed hangs on onPress alone: role, chevron and press handling all
 * follow from it.
 */
function ConnectorListItemBase({ connector, title, subtitle, onPress }: BaseProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colors } = theme;
  // The colours follow this flag and the text follows the count below; neither is derived from the
  // other. Unknown counts as taken.
  const isFree = connector.hasAvailableConnectors ?? false;
  const availability = t('EnergyStationFinder.EnergyStationSummary.AvailabilityCount', {
    count: connector.availabilityCount ?? 0,
  });
  // The row is one single element for screen readers, so its label has to repeat title, subtitle
  // and availability. Free or taken is otherwise told by colour, which the label can't carry.
  return (
    <ListItem
      bottomDivider
      accessible
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={[title, subtitle, availability].filter(Boolean).join(', ')}
      onPress={onPress}
      containerStyle={styles.row}
    >
      <A11yLargeTextGate>
        <Icon
          source={getConnectorTypeIcon(connector.connectorType)}
          color={isFree ? colors.colorNeutral000 : colors.colorNeutral500}
          backgroundColor={isFree ? colors.colorRating500 : colors.colorNeutral200}
        />
      </A11yLargeTextGate>
      <ListItem.Content>
        <Text.Body medium>{title}</Text.Body>
        {subtitle && <Text.Subtext style={styles.subtitle}>{subtitle}</Text.Subtext>}
        <View style={styles.availability}>
          <A11yLargeTextGate>
            <View style={[styles.dot, isFree ? styles.freeDot : styles.takenDot]} />
          </A11yLargeTextGate>
          <Text.Subtext style={isFree ? styles.free : styles.taken}>{availability}</Text.Subtext>
        </View>
      </ListItem.Content>
      {onPress && <ListItem.Chevron />}
    </ListItem>
  );
}

/**
 * The dot is a square of one grid unit that the maximal radius rounds to a circle. Only the text
 * for free plugs depends on dark mode; the dot beside it keeps its colour.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics, spacing }, isDark) => ({
    row: { alignItems: 'center' },
    subtitle: { color: colors.colorNeutral600 },
    availability: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    dot: {
      width: metrics.gridSize,
      height: metrics.gridSize,
      borderRadius: borderRadius.max,
    },
    free: { color: getReadableSuccess(colors, isDark) },
    freeDot: { backgroundColor: colors.colorSuccess500 },
    taken: { color: colors.errorForeground },
    takenDot: { backgroundColor: colors.errorForeground },
  }),
);

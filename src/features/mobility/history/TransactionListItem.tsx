import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  /** Whose station it was. */
  icon: IconSource;
  /** What was done there, before the date. */
  typeIcon?: IconSource;
  stationName: string;
  date: string;
  price: number;
  onPress: () => void;
};

/** Where and when the customer has fuelled or charged, and for how much. */
export function TransactionListItem({ icon, typeIcon, stationName, date, price, onPress }: Props) {
  // Dates are read aloud in the language of the app.
  useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isLargeTextUser } = useAccessibilityTextSize();
  const { colorNeutral600, colorNeutral800 } = theme.colors;
  const amount = formatPriceAmount({ amount: price, currency: '€' });
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityLabel={stationName}
      accessibilityValue={{ text: amount }}
      accessibilityHint={formatDate(date, { accessible: true })}
      testID={date}
      onPress={onPress}
    >
      <ListItem.Icon source={icon} color={colorNeutral800} />
      <ListItem.Content>
        <ListItem.Title numberOfLines={isLargeTextUser ? undefined : 1}>
          {stationName}
        </ListItem.Title>
        <View style={styles.date}>
          {typeIcon && (
            <ListItem.Icon
              source={typeIcon}
              color={colorNeutral600}
              size={2 * theme.metrics.gridSize}
            />
          )}
          <ListItem.Subtitle>{formatDate(date, { format: 'dd/MM/yyyy' })}</ListItem.Subtitle>
        </View>
        {isLargeTextUser && <ListItem.Title>{amount}</ListItem.Title>}
      </ListItem.Content>
      {!isLargeTextUser && <ListItem.Title style={styles.centred}>{amount}</ListItem.Title>}
      <ListItem.Chevron style={styles.centred} />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  date: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  centred: { alignSelf: 'center' },
}));

/*
 * Shows one fuelling as a column of labelled rows. The record arrives whole in the route
 * parameters, so the screen makes no request and needs no loading or failure state.
 * FuellingHistoryItem passes it on when its row is pressed, after mapFuellingModelToData has
 * filled the gaps: a missing text is an empty string here and a missing price is 0.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { TransactionDetailItem } from '../../history/TransactionDetailItem';

/** All that is known of one fuelling. */
export function FuellingHistoryDetailScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The item is the one that was pressed, and a later refetch of the history doesn't change it.
  // Its type comes from the declaration beside FuellingHistoryItem, so a change of shape there is
  // checked here too.
  const { item } = useRoute<RouteProp<RouteParameters, 'FUELLING_HISTORY_DETAIL_SCREEN'>>().params;
  // Kept in a variable because it serves as both the value and the test ID. The accessible form is
  // made from the raw date again, not from this text.
  const date = formatDate(item.fuellingDate, { format: 'dd/MM/yyyy' });
  useNavTitle(item.stationName);
  return (
    <ScrollView style={styles.page} contentContainerStyle={COLUMN}>
      <TransactionDetailItem
        title={t('Profile.Fuelling.History.Detail.FuellingStation')}
        value={item.stationName}
        testID={item.stationName}
      />
      <TransactionDetailItem
        title={t('Profile.Fuelling.History.Detail.Date')}
        value={date}
        accessibilityDescription={formatDate(item.fuellingDate, { accessible: true })}
        testID={date}
      />
      <TransactionDetailItem
        title={t('Profile.Fuelling.History.Detail.Type')}
        value={item.productName}
        testID={item.productName}
      />
      <TransactionDetailItem
        title={t('Profile.Fuelling.History.Detail.Amount')}
        value={item.fuelled}
        sideLabel={formatPriceAmount({ amount: item.paidPrice, currency: 'EUR' })}
        testID={item.fuelled}
      />
      <TransactionDetailItem
        title={t('Profile.Fuelling.History.Detail.Reference')}
        value={item.paymentReference}
        testID={item.paymentReference}
      />
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));

import { useNavigation } from '@react-navigation/native';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { capitalize } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import type { PurchaseStatistics } from './usePurchaseStatistics';

type Props = {
  monthIndex: number;
  month: Date;
  total: NonNullable<PurchaseStatistics['total']>[number];
};

/** One month, and the way to what was bought in it. */
export function PurchaseStatisticsListItem({ monthIndex, month, total }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const count = total?.count ?? 0;
  // What was bought and what came back can make nothing together.
  const hasPurchases = count > 0 || !!total?.amount;
  const name = formatDate(month, { format: 'MMMM' });
  const receipts = hasPurchases
    ? t('Profile.PurchaseStatistics.Overview.MenuCardSubtitle', { count })
    : t('Profile.PurchaseStatistics.Overview.MenuCardSubtitle.NoPurchases');
  const amount = formatPriceAmount({ amount: total?.amount ?? 0, currency: total?.currency });
  return (
    <ListItem
      accessible
      accessibilityLabel={name}
      accessibilityValue={{ text: `${receipts}, ${amount}` }}
      topDivider={monthIndex === 0}
      bottomDivider
      onPress={
        hasPurchases
          ? () => navigation.navigate('PURCHASE_STATISTICS_CATEGORY', { monthIndex })
          : undefined
      }
      testID={makeTestID('purchaseStatisticsListItem')}
    >
      <ListItem.Content>
        <ListItem.Title>{capitalize(name)}</ListItem.Title>
        {hasPurchases && <ListItem.Subtitle>{receipts}</ListItem.Subtitle>}
      </ListItem.Content>
      {hasPurchases ? (
        <>
          <ListItem.Title style={styles.end}>{amount}</ListItem.Title>
          <ListItem.Chevron style={styles.end} />
        </>
      ) : (
        <ListItem.Subtitle style={styles.end}>{receipts}</ListItem.Subtitle>
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({ end: { alignSelf: 'center' } }));

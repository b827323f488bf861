import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { EnergyTransactionType } from '@/api/schema/enums';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { formatQuantityToTwoDecimals } from '@/app/numbers/formatQuantity';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ceilChargingTransactionDuration } from './ceilChargingTransactionDuration';
import { mobilityStationAddress } from './mobilityStationAddress';
import type { MobilityTransaction } from './mobilityTransaction';
import { TransactionDetailItem } from './TransactionDetailItem';

/** All that is known of one fuelling or charging. */
export function MobilityTransactionDetailScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { transaction } =
    useRoute<RouteProp<RouteParameters, ' MOBILITY_TRANSACTION_DETAIL_SCREEN'>>().params;
  useNavTitle(transaction.locationInformation?.displayName ?? '');
  const isFuelling = transaction.transactionType === EnergyTransactionType.Fueling;
  return (
    <ScrollView style={styles.page} contentContainerStyle={COLUMN}>
      {isFuelling ? (
        <FuelingTransactionDetails transaction={transaction} />
      ) : (
        <ChargingTransactionDetails transaction={transaction} />
      )}
    </ScrollView>
  );
}

type Props = { transaction: MobilityTransaction };

function FuelingTransactionDetails({ transaction }: Props) {
  const { productName, totalUnitQuantity, unitType } = transaction;
  return (
    <>
      <PlaceAndTime kind="Fueling" transaction={transaction} />
      <Fact name="Fueling.ProductType" value={productName ?? ''} />
      <PriceFact name="Fueling.PricePerUnit" transaction={transaction} of="pricePerUnit" />
      <Fact
        name="Fueling.TotalQuantity"
        value={formatQuantityToTwoDecimals(totalUnitQuantity, unitType)}
      />
      <PriceFact
        name="Fueling.TotalSalesAmount"
        transaction={transaction}
        of="salesAmountIncludingVat"
      />
    </>
  );
}

function ChargingTransactionDetails({ transaction }: Props) {
  const { t } = useTranslation();
  const duration = ceilChargingTransactionDuration(transaction.transactionDuration);
  const quantity = formatQuantityToTwoDecimals(transaction.totalUnitQuantity);
  const unit = t('EnergyStationFinder.EnergyUnits.Kwh');
  return (
    <>
      <PlaceAndTime kind="Charging" transaction={transaction} />
      <Fact name="Charging.TotalQuantity" value={`${quantity} ${unit}`.trim()} />
      <PriceFact name="Charging.PricePerUnit" transaction={transaction} of="pricePerUnit" />
      {duration && <Fact name="Charging.Duration" value={duration} />}
      <PriceFact
        name="Charging.TotalSalesAmount"
        transaction={transaction}
        of="salesAmountIncludingVat"
      />
    </>
  );
}

function PlaceAndTime({ kind, transaction }: Props & { kind: 'Charging' | 'Fueling' }) {
  const { locationInformation, startDate } = transaction;
  return (
    <>
      <Fact name={`${kind}.Address`} value={mobilityStationAddress(locationInformation?.address)} />
      <DateFact name={`${kind}.Date`} date={startDate} format="dd/MM/yyyy" />
      <DateFact name={`${kind}.Time`} date={startDate} format="HH:mm" />
    </>
  );
}

type FactName =
  | `${'Charging' | 'Fueling'}.${
      | 'Address'
      | 'Date'
      | 'PricePerUnit'
      | 'Time'
      | 'TotalQuantity'
      | 'TotalSalesAmount'}`
  | 'Charging.Duration'
  | 'Fueling.ProductType';

type FactProps = { name: FactName; value: string; accessibilityDescription?: string };

function Fact({ name, ...props }: FactProps) {
  const { t } = useTranslation();
  return (
    <TransactionDetailItem
      {...props}
      title={t(`Profile.Mobility.History.Detail.${name}`)}
      testID={makeTestID(name.replace('.', ''))}
    />
  );
}

type DateFactProps = { name: FactName; date: string | null; format: string };

const DateFact = ({ name, date, format }: DateFactProps) => (
  <Fact
    name={name}
    value={formatDate(date, { format })}
    accessibilityDescription={formatDate(date, { format, accessible: true })}
  />
);

type PriceFactProps = Props & { name: FactName; of: 'pricePerUnit' | 'salesAmountIncludingVat' };

const PriceFact = ({ name, transaction, of }: PriceFactProps) => (
  <Fact
    name={name}
    value={formatPriceAmount({ amount: transaction[of] ?? 0, currency: transaction.currency })}
  />
);

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));

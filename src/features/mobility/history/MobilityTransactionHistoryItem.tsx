import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { EnergyTransactionType } from '@/api/schema/enums';
import type { MobilityTransaction } from './mobilityTransaction';
import { TransactionListItem } from './TransactionListItem';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    ' MOBILITY_TRANSACTION_DETAIL_SCREEN': { transaction: MobilityTransaction };
  }
}

/** Leads to all that is known of it. */
export const MobilityTransactionHistoryItem = memo(function MobilityTransactionHistoryItem({
  transaction,
}: {
  transaction: MobilityTransaction;
}) {
  const navigation = useNavigation();
  const { startDate, locationInformation, salesAmountIncludingVat, transactionType } = transaction;
  const { displayName, operatorName } = locationInformation ?? {};
  return (
    <TransactionListItem
      icon={operatorName === FUEL_BRAND ? 'ShopPetrava24' : 'ToolsCharging'}
      typeIcon={
        transactionType === EnergyTransactionType.Fueling ? 'ToolsFueling' : 'ToolsCharging'
      }
      stationName={displayName ?? ''}
      date={startDate ?? ''}
      price={salesAmountIncludingVat ?? 0}
      onPress={() => navigation.navigate(' MOBILITY_TRANSACTION_DETAIL_SCREEN', { transaction })}
    />
  );
});

const FUEL_BRAND = 'Petrava 24';

export const getTransactionKey = (
  { startDate, salesAmountIncludingVat }: MobilityTransaction,
  index: number,
) => `${startDate}_${salesAmountIncludingVat}_${index}`;

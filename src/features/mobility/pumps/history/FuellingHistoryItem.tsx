/*
 * Draws one fuelling as a row that hands its whole item to the detail screen, and declares the
 * parameter which that screen reads.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { TransactionListItem } from '../../history/TransactionListItem';
import type { FuelHistoryItem } from './fuelHistoryItem';

/**
 * Declaration merging adds this screen to the shared interface, so its parameters are typed
 * without that module having to know of fuellings.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FUELLING_HISTORY_DETAIL_SCREEN: { item: FuelHistoryItem };
  }
}

/** Leads to all that is known of it. */
export const FuellingHistoryItem = memo(function FuellingHistoryItem({
  item,
}: {
  item: FuelHistoryItem;
}) {
  const navigation = useNavigation();
  return (
    <TransactionListItem
      icon="ShopPetrava24"
      stationName={item.stationName}
      date={item.fuellingDate}
      price={item.paidPrice}
      onPress={() => navigation.navigate('FUELLING_HISTORY_DETAIL_SCREEN', { item })}
    />
  );
});

/**
 * The index keeps keys apart when date and reference are both missing: the first two such items in
 * a month get '__0' and '__1'.
 */
export const getFuellingKey = (
  { fuellingDate, paymentReference }: FuelHistoryItem,
  index: number,
) => `${fuellingDate}_${paymentReference}_${index}`;

import { useNavigation } from '@react-navigation/native';
import { ManualDocuments } from '../ManualDocuments';
import { ManualReceiptItem } from './ManualReceiptItem';
import { useManualReceipts } from './useManualReceipts';

/** The page of the receipts that the customer keeps by hand. */
export function ManualReceiptsScreen() {
  const navigation = useNavigation();
  const { receipts, ...pages } = useManualReceipts();
  return (
    <ManualDocuments
      kind="Receipts"
      pages={pages}
      sections={receipts}
      renderItem={(receipt) => (
        <ManualReceiptItem
          receipt={receipt}
          onPress={() =>
            navigation.navigate('MANUAL_RECEIPT_DETAIL', {
              id: receipt.id,
              storeName: receipt.storeName ?? '',
            })
          }
        />
      )}
    />
  );
}

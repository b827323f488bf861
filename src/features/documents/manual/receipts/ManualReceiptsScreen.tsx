import { ManualDocuments } from '../ManualDocuments';
import { ManualReceiptItem } from './ManualReceiptItem';
import { useManualReceipts } from './useManualReceipts';

/** The page of the receipts that the customer keeps by hand. */
export function ManualReceiptsScreen() {
  const { receipts, ...pages } = useManualReceipts();
  return (
    <ManualDocuments
      kind="Receipts"
      pages={pages}
      sections={receipts}
      renderItem={(receipt) => <ManualReceiptItem receipt={receipt} />}
    />
  );
}

import { formatDate } from '@/app/dates/formatDate';
import { makeTestID } from '@/app/testing/testId';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { formatTotal } from '../formatTotal';
import type { Receipt } from './useManualReceipts';

/** One purchase: where, when and how much. */
export function ManualReceiptItem({
  receipt: { storeName, receiptDate, totalPrice },
  onPress,
}: {
  receipt: Receipt;
  onPress: () => void;
}) {
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const price = formatTotal(totalPrice);
  const testID = `receipt_${storeName}`;
  return (
    <ListItem
      bottomDivider
      onPress={onPress}
      accessibilityLabel={storeName ?? ''}
      accessibilityValue={{ text: `${price}, ${formatDate(receiptDate, { accessible: true })}` }}
      testID={makeTestID(testID)}
    >
      <ListItem.Content>
        <ListItem.Title numberOfLines={numberOfLines} testID={makeTestID(`${testID}_storeName`)}>
          {storeName}
        </ListItem.Title>
        <ListItem.Subtitle testID={makeTestID(`${testID}_date`)}>
          {formatDate(receiptDate, { format: 'dd/MM/yyyy' })}
        </ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Title testID={makeTestID(`${testID}_price`)}>{price}</ListItem.Title>
      <ListItem.Chevron />
    </ListItem>
  );
}

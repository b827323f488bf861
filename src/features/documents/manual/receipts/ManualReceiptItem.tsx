/*
 * Draws one row in the list of receipts and opens the detail screen when it is pressed. The store
 * name goes along, so that the detail screen has a title before its own data arrives. The row is
 * memoised: its parent makes it render again only by passing another receipt object.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { formatDate } from '@/app/dates/formatDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { formatTotal } from '../formatTotal';
import type { Receipt } from './useManualReceipts';

/** One purchase: where, when and how much. */
export const ManualReceiptItem = memo(function ManualReceiptItem({
  receipt: { id, storeName, receiptDate, totalPrice },
}: {
  receipt: Receipt;
}) {
  // Dates are read aloud in the language of the app.
  useTranslation();
  const navigation = useNavigation();
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  // The route parameter and the labels need a string, so a missing store name becomes an empty
  // one.
  const name = storeName ?? '';
  const price = formatTotal(totalPrice);
  // The parts of the row add their own endings: for the store "Shop" the row has receipt_Shop and
  // the price receipt_Shop_price, each then passed through makeTestID.
  const testID = `receipt_${name}`;
  return (
    <ListItem
      bottomDivider
      onPress={() => navigation.navigate('MANUAL_RECEIPT_DETAIL', { id, storeName: name })}
      accessibilityLabel={name}
      accessibilityValue={{ text: `${price}, ${formatDate(receiptDate, { accessible: true })}` }}
      testID={makeTestID(testID)}
    >
      <ListItem.Content
        amount={<ListItem.Title testID={makeTestID(`${testID}_price`)}>{price}</ListItem.Title>}
      >
        <ListItem.Title numberOfLines={numberOfLines} testID={makeTestID(`${testID}_storeName`)}>
          {name}
        </ListItem.Title>
        <ListItem.Subtitle testID={makeTestID(`${testID}_date`)}>
          {formatDate(receiptDate, { format: 'dd/MM/yyyy' })}
        </ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
});

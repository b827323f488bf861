/*
 * Draws one receipt as a list row and passes the receipt back when it is pressed. The row is
 * memoised, so it is drawn again when its props or something from its hooks change. The download
 * link decides whether it can be opened, and a discount line is added when there is something to
 * tell.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { formatSum } from '@/app/numbers/formatSum';
import { makeTestID } from '@/app/testing/testId';
import { useLocalizedStoreIcon } from '@/features/stores';
import { RichTranslation } from '@/i18n/RichTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { DigitalReceipt } from './useDigitalReceipts';

type DigitalReceiptItemProps = {
  receipt: DigitalReceipt;
  /**
   * memo compares props by reference, so this has to be the same function from render to render; a
   * new one each time would redraw every row.
   */
  onOpen: (receipt: DigitalReceipt) => void;
};

/** One purchase: where, when, how much, and what the loyalty card has saved. */
export const DigitalReceiptItem = memo(function DigitalReceiptItem({
  receipt,
  onOpen,
}: DigitalReceiptItemProps) {
  const { id, place, receiptDate, totalDiscount, totalPrice } = receipt;
  // A missing or empty link takes away both the press handler and the chevron, so the row doesn't
  // promise a document that isn't there.
  const canOpen = Boolean(receipt.pdfDownloadLink);
  const { theme } = useThemedStyles();
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const getIcon = useLocalizedStoreIcon();
  // Formatted once, for the visible amount and for the screen reader, so the two can't differ.
  const price = formatSum(totalPrice);
  // The row is a single element to a screen reader, which gets the store as the label and the
  // price and date as the value instead of the separate texts. Something new in the row that
  // should be heard has to go into one of these as well.
  return (
    <ListItem
      bottomDivider
      accessible
      onPress={canOpen ? () => onOpen(receipt) : undefined}
      accessibilityLabel={place?.commercialName ?? ''}
      accessibilityValue={{ text: `${price}, ${formatDate(receiptDate, { accessible: true })}` }}
      testID={makeTestID(`receipt_${id}`)}
    >
      {place?.storeType && (
        <ListItem.Icon
          source={getIcon(place.storeType, 'freeform')}
          color={theme.colors.colorNeutral999}
        />
      )}
      <ListItem.Content
        amount={<ListItem.Title testID={makeTestID('price')}>{price}</ListItem.Title>}
      >
        <ListItem.Title numberOfLines={numberOfLines} testID={makeTestID('placeName')}>
          {place?.commercialName}
        </ListItem.Title>
        <ListItem.Subtitle testID={makeTestID('receiptDate')}>
          {formatDate(receiptDate, { format: 'dd/MM/yyyy' })}
        </ListItem.Subtitle>
        {!!totalDiscount && totalDiscount > 0 && <DiscountInfo discount={totalDiscount} />}
      </ListItem.Content>
      {canOpen && <ListItem.Chevron />}
    </ListItem>
  );
});

/**
 * Drawn for a discount above zero. The row turns the number into a boolean before its check, since
 * a bare 0 left over from && would be rendered as text, which React Native doesn't allow outside a
 * Text.
 */
function DiscountInfo({ discount }: { discount: number }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.discount}>
      <Icon source="ShopYelto" size={16} color={theme.colors.colorPrimary500} />
      <Text.Subtext>
        <RichTranslation
          textKey="Profile.Receipts.Overview.Digital.ReceiptListItem.DiscountText"
          values={{ discount: formatPriceAmount({ amount: discount }) }}
          slots={[<Text.Subtext key="discount" medium />]}
        />
      </Text.Subtext>
    </View>
  );
}

/**
 * The margin belongs to the discount line itself, so rows without one get no extra space.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  discount: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginTop: spacing.xs },
}));

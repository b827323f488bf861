/*
 * Draws one row of the warranty list and opens the detail screen when it is pressed, sending the
 * name along so that the screen has a title before its own data arrives. The price, the end date
 * and a notice for a warranty that ends soon are shown as separate texts, and also joined into one
 * value for screen readers.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { formatDate } from '@/app/dates/formatDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { formatTotal } from '../formatTotal';
import { checkIfWarrantyWillExpireInComingMonth } from './expiry';
import type { Warranty } from './useManualWarranties';

/** One product: until when its warranty holds, and what it has cost. */
export const ManualWarrantyItem = memo(function ManualWarrantyItem({
  warranty: { id, productName, validBefore, totalPrice },
}: {
  warranty: Warranty;
}) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const name = productName ?? '';
  const price = formatTotal(totalPrice);
  // Either false or the translated text. At noon on 10 March, an end on 9 April gives the text; an
  // end at noon on 10 April or later gives false, and so does one that has passed.
  const notice =
    checkIfWarrantyWillExpireInComingMonth(validBefore) &&
    t('Profile.Warranties.Overview.SectionBreakValue.CloseToExpiration');
  // The notice comes first, so it is heard before the date and the price. Empty entries are
  // filtered out below, so without a notice the spoken value doesn't begin with a stray comma.
  const spoken = [notice, formatDate(validBefore, { accessible: true }), price];
  return (
    <ListItem
      bottomDivider
      onPress={() => navigation.navigate('MANUAL_WARRANTY_DETAIL', { id, productName: name })}
      accessibilityLabel={name}
      accessibilityValue={{ text: spoken.filter(Boolean).join(', ') }}
      testID={`warranty_${name}`}
    >
      <ListItem.Content
        amount={
          <ListItem.Title testID={makeTestID(`warranty_${name}_price`)}>{price}</ListItem.Title>
        }
      >
        <ListItem.Title
          numberOfLines={numberOfLines}
          testID={makeTestID(`warranty_${name}_productName`)}
        >
          {name}
        </ListItem.Title>
        {validBefore && (
          <ListItem.Subtitle testID={makeTestID(`warranty_${validBefore}_validBefore`)}>
            {`${t('Profile.Warranties.Detail.FieldLabel.ValidUntil')}: ${formatDate(validBefore, { format: 'dd/MM/yyyy' })}`}
          </ListItem.Subtitle>
        )}
        {notice && (
          <Text.Subtext
            testID={makeTestID(`warranty_${name}_label`)}
            style={{ color: colors.warningForeground }}
          >
            {notice}
          </Text.Subtext>
        )}
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
});

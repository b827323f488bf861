import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import type { DigitalWarranty } from './useDigitalWarranties';

/** One purchase with a warranty: where, when, for how much, and until when it holds. */
export function DigitalWarrantyItem({
  warranty: { id, articlePrice, place, warrantyEndDate, warrantyStartDate },
  onPress,
}: {
  warranty: DigitalWarranty;
  /** Absent where there is no document to open. */
  onPress?: () => void;
}) {
  const { t } = useTranslation();
  const { colorNeutral999 } = useThemedStyles().theme.colors;
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const name = place?.commercialName ?? '';
  return (
    <ListItem
      bottomDivider
      accessible
      onPress={onPress}
      accessibilityLabel={name}
      accessibilityValue={{
        text: [
          articlePrice,
          formatDate(warrantyStartDate),
          formatDate(warrantyEndDate, { accessible: true }),
        ].join(', '),
      }}
      testID={makeTestID(`warranty_${id}`)}
    >
      {place?.storeType && (
        <ListItem.Icon
          source={getStoreLogoIcon(place.storeType, 'freeform')}
          color={colorNeutral999}
        />
      )}
      <ListItem.Content>
        <ListItem.Title numberOfLines={numberOfLines} testID={makeTestID('startDate')}>
          {`${name} ${formatDate(warrantyStartDate, { format: 'dd/MM/yyyy' })}`}
        </ListItem.Title>
        {warrantyEndDate && (
          <ListItem.Subtitle testID={makeTestID('validDate')}>
            {`${t('Profile.Warranties.Detail.FieldLabel.ValidUntil')}: ${formatDate(warrantyEndDate, { format: 'dd/MM/yyyy' })}`}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      <ListItem.Title testID={makeTestID('amount')}>
        {formatPriceAmount({ amount: articlePrice ?? 0 })}
      </ListItem.Title>
      {onPress && <ListItem.Chevron />}
    </ListItem>
  );
}

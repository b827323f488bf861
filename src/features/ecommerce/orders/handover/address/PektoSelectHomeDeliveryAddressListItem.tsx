import { makeTestID } from '@/app/testing/testId';
import { toTitleCase } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Button } from '@/ui/buttons/Button';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { ChosenPoint } from '../point/selectPoint';
import { DeliveryMethod } from './DeliveryMethod';
import {
  type ContactDetail,
  getHandoverDetailsFromContactDetail,
} from './getHandoverDetailsFromContactDetail';

type PektoSelectHomeDeliveryAddressListItemProps = {
  contactDetail: ContactDetail;
  isHomeDeliverySelected: boolean;
  onSelect: (point: ChosenPoint) => void;
  onModify?: () => void;
};

/** An address of the customer. Its controls stand side by side, so the row itself isn't one. */
export function PektoSelectHomeDeliveryAddressListItem({
  contactDetail,
  isHomeDeliverySelected,
  onSelect,
  onModify,
}: PektoSelectHomeDeliveryAddressListItemProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const details = getHandoverDetailsFromContactDetail(contactDetail);
  const { addressLine, cityLine, isEligibleForHomeDelivery, isYeltoAddress } = details;
  const isSelected = isHomeDeliverySelected && contactDetail.isPrimary === true;
  const title = t(
    isYeltoAddress
      ? 'pekto:HomeDelivery.SelectHomeDelivery.PrimaryAddress.Title'
      : 'pekto:HomeDelivery.SelectHomeDelivery.AlternativeAddress.Title',
  );
  const select = () => {
    if (isSelected) return;
    const { contactNickname, handoverPointId, handoverPointName, handoverPointService, zipCode } =
      details;
    onSelect({
      contactNickname,
      handoverPointId,
      handoverPointName,
      handoverPointService,
      zipCode,
    });
  };
  return (
    <ListItem bottomDivider>
      {isEligibleForHomeDelivery && (
        <RadioButton
          checked={isSelected}
          onPress={select}
          accessibilityLabel={`${title}. ${addressLine}, ${cityLine}`}
        />
      )}
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>{toTitleCase(addressLine)}</ListItem.Subtitle>
        <ListItem.Subtitle numberOfLines={accessibleNumberOfLines(1)}>
          {toTitleCase(cityLine)}
        </ListItem.Subtitle>
        {!isEligibleForHomeDelivery && (
          <Text.Body style={styles.warning}>
            {t('pekto:HomeDelivery.SelectHomeDelivery.AddressNotElegible')}
          </Text.Body>
        )}
        {isSelected && <DeliveryMethod contactDetail={contactDetail} />}
      </ListItem.Content>
      {isYeltoAddress ? (
        <ListItem.Icon source="ShopYelto" size={theme.metrics.gridSize * 4} />
      ) : (
        onModify &&
        (isSelected || !isEligibleForHomeDelivery) && (
          <Button.Tertiary
            title={t('pekto:HomeDelivery.SelectHomeDelivery.ModifyAddress')}
            onPress={onModify}
            testID={makeTestID('changeAddressButton')}
          />
        )
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  warning: { marginTop: spacing.xs, color: colors.errorForeground },
}));

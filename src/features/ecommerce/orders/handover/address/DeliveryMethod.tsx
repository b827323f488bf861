/*
 * Shows how far an order is carried for one address and lets the customer change it where there is
 * a choice. A driver delivery gets a disabled button, a HomeDelivery address gets one that opens a
 * bottom sheet, and any other service type gets nothing. A choice in the sheet runs save, which
 * closes the sheet, sends the new level with updateContact and keeps the button loading until the
 * answer is there.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DeliveryFloorLevel, ServiceType } from '@/api/schema/enums';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { Text } from '@/ui/text/Text';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';
import { PektoSelectHomeDeliveryAddressBottomSheet } from './PektoSelectHomeDeliveryAddressBottomSheet';
import { usePektoGetContactDetails } from './usePektoGetContactDetails';
import { updateContact } from './saveContact';

/** Who brings the groceries to the chosen address, and how far. Only our own people come upstairs. */
export function DeliveryMethod({ contactDetail }: { contactDetail: ContactDetail }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const { nickName, deliveryFloorLevel, serviceType } = contactDetail;
  // While an order is being changed, the address chosen on the screen isn't the server's yet.
  const { contactDetails } = usePektoGetContactDetails();
  // Looked up by nickName in the fetched contacts, since save has to send it along with the level.
  // It is undefined as long as no contact matches, and save then sends false.
  const isPrimary = contactDetails.find((contact) => contact.nickName === nickName)?.isPrimary;
  const tellFailure = useTellFailure();
  const [isSaving, setIsSaving] = useState(false);

  // The returns for other service types come after all hooks, because the service type of an
  // address can change between renders and the hooks must run in the same order.
  if (serviceType === ServiceType.HomeDeliveryDriver)
    return (
      <View style={styles.method}>
        <Button.Secondary
          disabled
          title={t('pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.FrontDoor.Title')}
          testID={makeTestID('frontDoorDeliveryButton')}
        />
        <Text.Subtext>
          {t('pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.Driver')}
        </Text.Subtext>
      </View>
    );
  if (serviceType !== ServiceType.HomeDelivery) return null;

  // Handles its own failures, which is why the sheet can call it with void and leave the promise
  // alone.
  const save = async (level: DeliveryFloorLevel) => {
    // Closing comes first: the loading state is on the button behind the sheet, not in the sheet.
    closeBottomSheet();
    setIsSaving(true);
    try {
      // Nothing is set locally after success. The button goes on showing the level in
      // contactDetail, so a new level appears when the parent passes it in.
      await updateContact({
        nickName: nickName ?? '',
        deliveryFloorLevel: level,
        isPrimary: isPrimary ?? false,
      });
    } catch (error) {
      const message = t('errors:Shops.Pekto.HomeDelivery.SelectFailed');
      tellFailure(error, { message, topic: 'something went wrong while choosing the floor' });
    }
    // Reached after success and after failure, as the catch doesn't throw again. Without it the
    // button would stay loading after a failed attempt.
    setIsSaving(false);
  };
  // Becomes part of the translation key: GroundLevel reads the title under FrontDoor, and
  // everything else, a missing level included, the one under Floor. The sheet uses the same two
  // names.
  const place = deliveryFloorLevel === DeliveryFloorLevel.GroundLevel ? 'FrontDoor' : 'Floor';
  return (
    <View style={styles.method}>
      <Button.Secondary
        title={t(`pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.${place}.Title`)}
        iconSource="FunctionalChevronDown"
        iconColor={theme.colors.colorPrimary500}
        iconRight
        loading={isSaving}
        testID={makeTestID('deliveryInfoButton')}
        onPress={() =>
          showBottomSheet({
            component: (
              <PektoSelectHomeDeliveryAddressBottomSheet
                deliveryFloorLevel={deliveryFloorLevel}
                onSelect={(level) => void save(level)}
              />
            ),
            props: { draggable: false },
          })
        }
      />
      <Text.Subtext>{t('pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.Pekto')}</Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  method: { gap: spacing.s, marginTop: spacing.s, alignItems: 'flex-start' },
}));

/*
 * Lists the addresses for home delivery, with a way to add the first or the second one. One shop
 * gets a notice in place of the list. The contacts and the loading state come from the caller,
 * while the refetching state is read here from usePektoGetContactDetails. Choosing, adding and
 * editing are all handed back through the callbacks, so this component keeps no state itself.
 */
import { PektoShopName } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { usePektoBasketContextShopName } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { PektoSelectHandoverPointLoader } from '../picker/PektoSelectHandoverPointLoader';
import { SectionLabel } from '../picker/SectionLabel';
import type { ChosenPoint } from '../point/selectPoint';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';
import { PektoSelectHomeDeliveryAddressListItem } from './PektoSelectHomeDeliveryAddressListItem';
import { PektoSelectHomeDeliveryNewAddress } from './PektoSelectHomeDeliveryNewAddress';
import { usePektoGetContactDetails } from './usePektoGetContactDetails';

type PektoSelectHomeDeliveryAddressProps = {
  /**
   * The order matters: the first two entries decide which buttons appear. The nickName is the list
   * key and so has to be unique.
   */
  contactDetails: readonly ContactDetail[];
  isHomeDeliverySelected: boolean;
  isLoading: boolean;
  onSelect: (point: ChosenPoint) => void;
  /**
   * Offered only while the list is empty.
   */
  onAddPrimaryAddress: () => void;
  /**
   * Serves two purposes: the add button below the first address, and onModify of every address in
   * the list.
   */
  onNavigateToAlternativeAddressScreen: () => void;
};

/** The addresses that groceries can be brought to. Nothing is brought from the organic shop. */
export function PektoSelectHomeDeliveryAddress({
  contactDetails,
  isHomeDeliverySelected,
  isLoading,
  onSelect,
  onAddPrimaryAddress,
  onNavigateToAlternativeAddressScreen,
}: PektoSelectHomeDeliveryAddressProps) {
  const { t } = useTranslation();
  const { isRefetching } = usePektoGetContactDetails();
  // This return comes after the last hook, so switching shops doesn't change the order of hooks.
  // For this shop the loading state and the addresses play no part.
  if (usePektoBasketContextShopName() === PektoShopName.Tervbe) return <NotFromTerravi />;
  // Without addresses only the entry for a new one shows. With one, the add button follows it,
  // provided that address has a serviceType. With two or more, all are listed and there is no add
  // button.
  const [first, second] = contactDetails;
  // Whoever has just saved the first one would read that there is none.
  const isFirstComing = !first && isRefetching;
  return (
    <>
      <SectionLabel>{t('pekto:HandoverWindows.TimeSlots.SelectHomeDelivery.Title')}</SectionLabel>
      {isLoading || isFirstComing ? (
        <PektoSelectHandoverPointLoader />
      ) : (
        <>
          {!first && <PektoSelectHomeDeliveryNewAddress onPress={onAddPrimaryAddress} />}
          {contactDetails.map((contactDetail) => (
            <PektoSelectHomeDeliveryAddressListItem
              key={contactDetail.nickName}
              contactDetail={contactDetail}
              isHomeDeliverySelected={isHomeDeliverySelected}
              onSelect={onSelect}
              onModify={onNavigateToAlternativeAddressScreen}
            />
          ))}
          {first?.serviceType && !second && (
            <Button.Tertiary
              title={t('pekto:HomeDelivery.SelectHomeDelivery.AddNewAddress')}
              iconSource="FunctionalPlus"
              testID={makeTestID('addAddressButton')}
              onPress={onNavigateToAlternativeAddressScreen}
            />
          )}
        </>
      )}
    </>
  );
}

/**
 * The row has no press handler, it only informs. Marked as accessible, it is read out by a screen
 * reader as one element instead of title and subtitle apart.
 */
function NotFromTerravi() {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  const title = t('pekto:HomeDelivery.SelectHomeDelivery.Terravi.Title');
  return (
    <ListItem accessible bottomDivider>
      <ListItem.Icon source="FunctionalWarningCircle" color={theme.colors.errorForeground} />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>
          {t('pekto:HomeDelivery.SelectHomeDelivery.Terravi.Subtitle')}
        </ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
}

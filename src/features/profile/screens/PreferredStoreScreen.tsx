/*
 * Lists the customer's preferred stores and opens a store finder from each row. usePreferredStores
 * decides between the indicator, the failure with its retry, and the list. Pressing a row asks for
 * the location permission first and then opens the finder that fits the type of that store.
 */
import { useNavigation } from '@react-navigation/native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useLocationPermission } from '@/app/device/useLocationPermission';
import { makeTestID } from '@/app/testing/testId';
import { isValidString } from '@/app/text/isString';
import { getStoreLogoIcon, type Place, usePreferredStores } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';

/** Where the customer usually shops, by brand, and the way to another store. */
export function PreferredStoreScreen() {
  const { stores, isLoading, isError, refetch } = usePreferredStores();
  const changeStore = useChangeStore();
  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;
  // placeId is the key, so it has to differ between the stores. The promise of changeStore is
  // dropped with void, as a press handler has no use for it.
  return (
    <MenuPage testID={makeTestID('preferredStoreScrollView')}>
      {stores.map((store) => (
        <StoreItem key={store.placeId} store={store} onPress={() => void changeStore(store)} />
      ))}
    </MenuPage>
  );
}

function StoreItem({ store, onPress }: { store: Place; onPress: () => void }) {
  const { t } = useTranslation();
  const { theme, isDark } = useThemedStyles();
  const { storeType, commercialName, address } = store;
  // The logo and the address appear only if the store has them. Address lines are filtered before
  // they are joined, so a store with only line1 shows that line without a trailing comma.
  return (
    <ListItem bottomDivider accessibilityRole="button" onPress={onPress}>
      {storeType && (
        <ListItem.Icon source={getStoreLogoIcon(storeType, 'badged')} size={theme.spacing.xl} />
      )}
      <ListItem.Content>
        <ListItem.Title>{commercialName}</ListItem.Title>
        {address && (
          <ListItem.Subtitle>
            {[address.line1, address.line2].filter(isValidString).join(', ')}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      <ListItem.Title style={{ color: getReadablePrimary(theme.colors, isDark) }}>
        {t('Profile.ManageProfile.PreferredStore.TextLink')}
      </ListItem.Title>
    </ListItem>
  );
}

/** The finder begins where the customer is, if it may know. */
function useChangeStore() {
  // This is the navigation of the screen that calls the hook, so isFocused below tells whether
  // PreferredStoreScreen is still in front.
  const navigation = useNavigation();
  const { validateLocationPermission } = useLocationPermission();
  return async ({ storeType }: Place) => {
    // The outcome is not looked at: the finder opens after a refusal too, provided that the call
    // resolves.
    await validateLocationPermission();
    // Who has gone elsewhere while the system asked is left there.
    if (!navigation.isFocused()) return;
    // Each of these two brands has a finder in a modal navigator of its own; for another store
    // type the press ends here.
    if (storeType === StoreType.Harvel) {
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_DKM_STORE_NAVIGATOR',
        params: { screen: 'DKM_STORE_FINDER_SCREEN' },
      });
    } else if (storeType === StoreType.Rilo) {
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_RILO_STORE_NAVIGATOR',
        params: { screen: 'RILO_STORE_FINDER_SCREEN' },
      });
    }
  };
}

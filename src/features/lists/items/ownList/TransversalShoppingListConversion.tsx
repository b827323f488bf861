import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { getUncheckedItems } from '../../domain/listItems';
import type { ShoppingList } from '../../domain/listTypes';
import { HeaderListSelector } from '../header/HeaderListSelector';

/** What a list of the customer's own can become. */
export function TransversalShoppingListConversion({ list }: { list: ShoppingList }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetStatus();
  const hasPekto = useFeatureFlag('pekto');
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  if (!hasPekto || isPektoClosed) return null;

  const orderOnline = () =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_SHOPPING_LIST_TO_BASKET_NAVIGATOR',
      params: {
        screen: 'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN',
        params: { listId: list.id, listName: list.name ?? undefined },
      },
    });
  return (
    <HeaderListSelector
      options={[
        {
          title: t('ShoppingLists.AddList.HeaderSelect.Pekto'),
          icon: 'ShopPikwell',
          onPress: orderOnline,
          disabled: !isInternetReachable || getUncheckedItems(list.items).length === 0,
        },
      ]}
    />
  );
}

/*
 * Builds the header's choices for turning the list into something else and hands them to
 * HeaderListSelector. Each choice needs its feature flag and a shop that isn't in maintenance, or
 * it is left out. Being offline leaves a choice in place but disables it. The first choice
 * converts through useDkmConversion, the second only navigates, with the list's id and name.
 */
import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { useDkmConversion } from '../../conversion/useDkmConversion';
import { getUncheckedItems } from '../../domain/listItems';
import type { ShoppingList } from '../../domain/listTypes';
import { HeaderListSelector, type HeaderOption } from '../header/HeaderListSelector';

/** What a list of the customer's own can become. */
export function TransversalShoppingListConversion({ list }: { list: ShoppingList }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetStatus();
  const hasDkm = useFeatureFlag('dkm');
  const hasPekto = useFeatureFlag('pekto');
  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  // This flag covers the first choice only; the second works out its own from the unchecked items.
  const { handleListToDkmListConversion, disabled } = useDkmConversion({ list });

  // Made anew in each render and filled in the order of display. It stays empty when neither shop
  // is open to the customer.
  const options: HeaderOption[] = [];
  if (hasDkm && !isDkmClosed) {
    options.push({
      title: t('ShoppingLists.AddList.HeaderSelect.Dkm'),
      icon: 'ShopHarvel',
      onPress: handleListToDkmListConversion,
      disabled: disabled || !isInternetReachable,
    });
  }
  if (hasPekto && !isPektoClosed) {
    options.push({
      title: t('ShoppingLists.AddList.HeaderSelect.Pekto'),
      icon: 'ShopPikwell',
      // The steps screen gets the id, not the items. A name of null is passed on as undefined.
      onPress: () =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_SHOPPING_LIST_TO_BASKET_NAVIGATOR',
          params: {
            screen: 'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN',
            params: { listId: list.id, listName: list.name ?? undefined },
          },
        }),
      disabled: !isInternetReachable || getUncheckedItems(list.items).length === 0,
    });
  }
  return <HeaderListSelector options={options} />;
}

import { ListSubTypeV2 } from '@/api/schema';
import { translate } from '@/i18n/engine';
import { UNSAFE_NAV_REF_STATIC as navigation } from '@/navigation/containerReference';
import { getParentNavigator } from '@/navigation/navigationState';
import { haptics } from '@/platform/haptics';
import { showToast } from '@/ui/toasts/useToast';

type List = { listId: string; listSubType?: ListSubTypeV2 | null };

/** Says that something is on the list now, and leads there. */
export function showAddedToList(list: List): void {
  // Where the customer stands now: the toast may outlive the screen.
  const navigator = getParentNavigator(navigation.getRootState());
  const isInAssortment = navigator === 'MODAL_DKM_ASSORTMENT_NAVIGATOR';
  haptics.success();
  showToast({
    text: translate('Global.ToastSuccessMessage.ProductAddedToList'),
    tracking: { topic: 'product added to list' },
    withHapticFeedback: false,
    actionText: translate(
      isInAssortment
        ? 'ProductDetail.Lists.Toast.Dismiss.Title'
        : 'ProductDetail.Lists.Toast.Button.Title',
    ),
    // Pressing it hides the toast in any case.
    onPress: isInAssortment ? undefined : () => openList(list, navigator),
  });
}

const openTab = (params: ReactNavigation.RootParamList['LOGGED_IN_APP_NAVIGATOR']) =>
  navigation.navigate('LOGGED_IN_APP_NAVIGATOR', params);

/** In a brand's shop its own list opens there; otherwise the list opens in its tab, with the overview behind it. */
function openList({ listId, listSubType }: List, navigator?: string): void {
  if (navigator === 'DKM_NAVIGATOR') {
    openTab({
      screen: 'SHOPS_NAVIGATOR',
      params: { screen: 'DKM_NAVIGATOR', params: { screen: 'DKM_SHOPPING_LIST_ITEMS_SCREEN' } },
    });
  } else if (navigator === 'RILO_NAVIGATOR' || navigator === 'RILO_PRODUCT_SEARCH_NAVIGATOR') {
    openTab({
      screen: 'SHOPS_NAVIGATOR',
      params: { screen: 'RILO_NAVIGATOR', params: { screen: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' } },
    });
  } else {
    const name = ITEMS_SCREENS[listSubType ?? ListSubTypeV2.Transversal];
    openTab({
      screen: 'SHOPPING_LIST_NAVIGATOR',
      params: {
        state: {
          index: 1,
          routes: [{ name: 'SHOPPING_LIST_OVERVIEW' }, { name, params: { listId } }],
        },
      },
    });
  }
}

const ITEMS_SCREENS = {
  [ListSubTypeV2.Dkm]: 'DKM_SHOPPING_LIST_ITEMS_SCREEN',
  [ListSubTypeV2.Rilo]: 'RILO_SHOPPING_LIST_ITEMS_SCREEN',
  [ListSubTypeV2.Transversal]: 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN',
  [ListSubTypeV2.Favorite]: 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN',
} as const;

import type { ListSubTypeV2 } from '@/api/schema';
import { translate } from '@/i18n/engine';
import { UNSAFE_NAV_REF_STATIC as navigation } from '@/navigation/containerReference';
import { getParentNavigator } from '@/navigation/navigationState';
import { haptics } from '@/platform/haptics';
import { showToast } from '@/ui/toasts/useToast';
import { openList } from './openList';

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

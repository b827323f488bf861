/*
 * Collects the customer's store, the list id, the state of the welcome slides and a way to hold an
 * action, and passes them with the action to guardBrandAction. The values are those of the render
 * that made ensureDKMGuard, so an older copy of the function judges by older values.
 */
import { useNavigation } from '@react-navigation/native';
import { useStore } from '@/app/store/useStore';
import { useDKMPreferredStore } from '@/features/stores';
import { useDkmListId } from '../data/shoppingLists';
import { guardBrandAction } from './guardBrandAction';
import { useDKMOnboardingCarouselScreens } from './useDKMOnboardingCarouselScreens';

/** For actions of the main brand: `ensureDKMGuard(() => …)` first has the customer choose a store, if need be. */
export function useDKMGuard() {
  const navigation = useNavigation();
  const { hasPreferredStore, preferredStorePlace } = useDKMPreferredStore();
  const { data: listId } = useDkmListId();
  const { shouldShowDkmOnboardingScreens } = useDKMOnboardingCarouselScreens();
  const hold = useStore((state) => state.setOnboardingCompletedCallback);

  const ensureDKMGuard = <Result>(action: () => Result) =>
    guardBrandAction(
      {
        hasPreferredStore,
        preferredStorePlace,
        listId,
        isCarouselDue: shouldShowDkmOnboardingScreens,
        hold,
        // The screen sits two navigators deep: the outer name opens the modals, and each nested
        // screen is named in the params.
        openStoreInfo: () =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_DKM_STORE_NAVIGATOR',
            params: { screen: 'DKM_STORE_INFO_SCREEN' },
          }),
      },
      action,
    );
  return { ensureDKMGuard };
}

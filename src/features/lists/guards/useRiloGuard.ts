/*
 * Does for the second brand what useDKMGuard does for the main one: it reads store, list id and
 * slides through that brand's hooks and leaves the decision to guardBrandAction. Call
 * ensureRiloGuard from the latest render, as it closes over the values of the render that made it.
 */
import { useNavigation } from '@react-navigation/native';
import { useStore } from '@/app/store/useStore';
import { useRiloPreferredStore } from '@/features/stores';
import { useRiloListId } from '../data/shoppingLists';
import { guardBrandAction } from './guardBrandAction';
import { useRiloOnboardingCarouselScreens } from './useRiloOnboardingCarouselScreens';

/** For actions of the second brand: `ensureRiloGuard(() => …)` first has the customer choose a store, if need be. */
export function useRiloGuard() {
  const navigation = useNavigation();
  const { hasPreferredStore, preferredStorePlace } = useRiloPreferredStore();
  const { data: listId } = useRiloListId();
  const { shouldShowRiloOnboardingScreens } = useRiloOnboardingCarouselScreens();
  // Each brand has a setter of its own, so an action held for one doesn't overwrite one held for
  // the other.
  const hold = useStore((state) => state.setRiloOnboardingCompletedCallback);

  const ensureRiloGuard = <Result>(action: () => Result) =>
    guardBrandAction(
      {
        hasPreferredStore,
        preferredStorePlace,
        listId,
        isCarouselDue: shouldShowRiloOnboardingScreens,
        hold,
        openStoreInfo: () =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_RILO_STORE_NAVIGATOR',
            params: { screen: 'RILO_STORE_INFO_SCREEN' },
          }),
      },
      action,
    );
  return { ensureRiloGuard };
}

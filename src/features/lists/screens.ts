import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN: { listId: string };
    /** There is one list of the brand, whatever a caller says. */
    DKM_SHOPPING_LIST_ITEMS_SCREEN:
      | { listId?: string; highlightedFeature?: 'sortOptions' | 'totalPrice' }
      | undefined;
    /** From the link of an invitation, which may be broken. */
    MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN: { code?: string } | undefined;
    MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN: { code?: string } | undefined;
  }
}

export const screens: FeatureScreens = {
  screens: {
    SHOPPING_LIST_OVERVIEW: lazyScreen(() =>
      import('./overview/ShoppingListsOverviewScreen').then(
        (file) => file.ShoppingListsOverviewScreen,
      ),
    ),
    MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./invitation/AcceptTransversalListInvitationScreen').then(
        (file) => file.AcceptTransversalListInvitationScreen,
      ),
    ),
    MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./invitation/AcceptDKMListInvitationScreen').then(
        (file) => file.AcceptDKMListInvitationScreen,
      ),
    ),
  },
};

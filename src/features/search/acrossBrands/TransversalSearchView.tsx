/*
 * Puts the search across shops together: the shared search view receives the results of the
 * selected shop and an item for the typed term. Customers who aren't registered and choose 'pekto'
 * while online get a guard in place of the whole search. Closing that guard, or a shop's
 * onboarding, sets the selection back to 'all', which is owned by the parent and comes back as
 * shopName.
 */
import { memo } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { SearchTypes } from '../state/productSearchSlice';
import { TransversalGenericTermListItem } from '../termItem/TransversalGenericTermListItem';
import { ProductSearchView } from '../views/ProductSearchView';
import { TransversalSearchResultsView } from './TransversalSearchResultsView';
import { useListToFill } from './useListToFill';
import type { SearchedShop } from './useShopSelector';

type TransversalSearchViewProps = {
  shopName: SearchedShop;
  setSelectedShop: (shop: SearchedShop) => void;
};

export const TransversalSearchView = memo(function TransversalSearchView({
  shopName,
  setSelectedShop,
}: TransversalSearchViewProps) {
  const { t } = useTranslation();
  const { isInternetReachable } = useInternetStatus();
  const isRegistered = useIsUserRegistered();
  const showAllShops = () => setSelectedShop('all');

  // All three conditions count. Offline the same customer goes on to the search view, as does an
  // unregistered one who picked 'dkm' or 'rilo'.
  if (isInternetReachable && !isRegistered && shopName === 'pekto') {
    return (
      <ThemeProvider theme="pekto">
        <UnauthorizedGuard
          stayOnScreen
          title={t('pekto:UnauthorizedState.Unregistered.HeroMessage')}
          description={t('pekto:UnauthorizedState.Unregistered.BodyCopy')}
          onClose={showAllShops}
        />
      </ThemeProvider>
    );
  }
  return (
    <ProductSearchView
      type={SearchTypes.TransversalProductSearch}
      TermItem={TermItem}
      results={<TransversalSearchResultsView shopName={shopName} onClose={showAllShops} />}
    />
  );
});

/**
 * Declared outside the view because it is passed as a component: one made during a render would be
 * a new type each time, and React would mount it afresh.
 */
function TermItem({ searchValue }: { searchValue: string }) {
  const listId = useListToFill();
  const hasLists = useFeatureFlag('lists');
  const { isInternetReachable } = useInternetStatus();
  // Offline there is nothing else to do here.
  if (!hasLists && isInternetReachable) return null;
  return <TransversalGenericTermListItem searchValue={searchValue} listId={listId} />;
}

/*
 * Turns four personal lists into full screens. Each screen calls its own query hook and passes the
 * result as source to one shared component, which shows either a failure with a retry or the
 * product list. Only the offers stand behind a guard and bring a header title and an empty state
 * of their own.
 */
import { type ComponentProps, useMemo } from 'react';
import { DKMProductsList } from '@/features/lists';
import { usePromotionsNavHeader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { FailureState } from '@/ui/states/FailureState';
import {
  useDKMActionsForYouProducts,
  useDKMLastReceipt,
  useDKMSmartShoppingList,
} from './personalProducts';
import { useDKMMostBoughtProducts } from './useDKMMostBoughtProducts';

/**
 * The list is a component of its own so that its hooks run only once the guard renders its
 * children.
 */
export function GuardedDKMActionsForYouScreen() {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t('dkm:Stores.StoreOverview.ActionsForYou.UnauthorizedState.UnRegistered.HeroMessage')}
      description={t(
        'dkm:Stores.StoreOverview.ActionsForYou.UnauthorizedState.UnRegistered.BodyCopy',
      )}
    >
      <DKMActionsForYouScreen />
    </UnauthorizedGuard>
  );
}

function DKMActionsForYouScreen() {
  const { t } = useTranslation();
  const title = t('dkm:Stores.ActionsForYou.ScreenTitle');
  // Memoised on the title, so the header options stay the same object until the translation
  // changes.
  usePromotionsNavHeader(useMemo(() => ({ title }), [title]));
  return (
    <PersonalProducts
      list="actions for you"
      source={useDKMActionsForYouProducts()}
      emptyState={{
        icon: 'FunctionalDiscount',
        title: t('dkm:Stores.ActionsForYou.EmptyState.HeroMessage'),
        body: t('dkm:Stores.ActionsForYou.EmptyState.BodyCopy'),
      }}
    />
  );
}

export const DKMLastReceiptScreen = () => (
  <PersonalProducts list="last receipt" source={useDKMLastReceipt()} />
);

export const DKMSmartShoppingListScreen = () => (
  <PersonalProducts list="smart shoppinglist" source={useDKMSmartShoppingList()} />
);

export const DKMMostBoughtProductsScreen = () => (
  <PersonalProducts list="most bought products" source={useDKMMostBoughtProducts()} />
);

type DKMProductsListProps = ComponentProps<typeof DKMProductsList>;

type PersonalProductsProps = Pick<DKMProductsListProps, 'emptyState'> & {
  /** As measurements know it. */
  list: string;
  /**
   * The paging fields have to be optional in the list's props, as the lists that come whole bring
   * none. The looser refetch lets hooks with different query results fit.
   */
  source: Pick<DKMProductsListProps, 'fetchNextPage' | 'isFetchingNextPage' | 'isNextPageError'> &
    Omit<ReturnType<typeof useDKMLastReceipt>, 'refetch'> & { refetch: () => unknown };
};

function PersonalProducts({ list, source, emptyState }: PersonalProductsProps) {
  const { products, isError, ...state } = source;
  const tracking = useMemo(() => ({ list }), [list]);
  // Only a first load that failed ends here. A failed refetch keeps the products on screen, and a
  // failed next page goes on to the list as isNextPageError.
  if (isError) return <FailureState onRetry={state.refetch} />;
  return <DKMProductsList {...state} data={products} tracking={tracking} emptyState={emptyState} />;
}
